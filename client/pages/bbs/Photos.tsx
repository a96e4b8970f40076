import { CloseOutlined, PlusOutlined, WarningFilled } from '@ant-design/icons'
import { Button, message, Progress, Upload, type UploadFile } from 'antd'
import { useState } from 'react'
import { PlatformInfo } from '../../core/platform.ts'
import { make_base_auth } from '../../core/serviceClient.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { MyModal } from '../../layout/MyModal.tsx'

/** An image that is sent as soon as it's chosen. The service answers with its address. */
export type Photo = UploadFile<{ data?: { url?: string } | null }>

/** The service answers a refused photo, too, but without an address. */
export const addressOf = (photo: Photo) => photo.response?.data?.url

const hasFailed = (photo: Photo) => photo.status === 'error' || (photo.status === 'done' && !addressOf(photo))

const MOST = 4
const TOO_LARGE = 2 * 1024 * 1024

export function Photos({ photos, onChange }: { photos: Photo[]; onChange(photos: Photo[]): void }) {
  const { bbs } = useTexts()
  const { username, verifyKey } = useStore(state => state.userInfo)
  const [preview, setPreview] = useState<string>()

  function check({ type, size }: File) {
    const isPhoto = type === 'image/jpeg' || type === 'image/png'
    if (!isPhoto) message.error(bbs.notAPhoto)
    if (size >= TOO_LARGE) message.error(bbs.photoTooLarge)
    return (isPhoto && size < TOO_LARGE) || Upload.LIST_IGNORE
  }

  return (
    <>
      <Upload
        listType="picture-card"
        accept=".png,.jpg,.jpeg"
        action={`${PlatformInfo.api}uploadimg/index`}
        headers={{
          Authorization: make_base_auth(username, verifyKey),
          // null leaves the header out, though the type of `headers` doesn't say so.
          'X-Requested-With': null as unknown as string,
        }}
        data={{ source: PlatformInfo.source }}
        fileList={photos}
        beforeUpload={check}
        onChange={({ file, fileList }) => {
          if (hasFailed(file)) message.error(bbs.photoFailed)
          onChange(fileList)
        }}
        onPreview={photo => setPreview(addressOf(photo) ?? URL.createObjectURL(photo.originFileObj!))}
        itemRender={(_, photo, __, { preview, remove }) => (
          <div className={`photo ${hasFailed(photo) ? 'failed' : ''}`}>
            <button type="button" aria-label={photo.name} onClick={preview}>
              {photo.thumbUrl && <img src={photo.thumbUrl} alt="" />}
            </button>
            {photo.status === 'uploading' && <Progress percent={photo.percent} showInfo={false} size="small" />}
            {hasFailed(photo) && <WarningFilled />}
            <Button size="small" shape="circle" aria-label={bbs.remove} icon={<CloseOutlined />} onClick={remove} />
          </div>
        )}
      >
        {photos.length < MOST && (
          <button type="button" className="add" aria-label={bbs.askPhoto}>
            <PlusOutlined />
          </button>
        )}
      </Upload>
      <MyModal
        showModal={!!preview}
        title={bbs.askPhoto}
        width={520}
        zIndex={1010}
        className="photo-preview"
        handleCancel={() => setPreview(undefined)}
      >
        <img src={preview} alt="" />
      </MyModal>
    </>
  )
}
