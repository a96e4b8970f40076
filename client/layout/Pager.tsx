import { Pagination, type PaginationProps } from 'antd'

/** Below a list of which the service sends a page at a time. It shows only when there are more. */
export const Pager = ({ total, ...props }: Pick<PaginationProps, 'current' | 'pageSize' | 'total' | 'onChange'>) => (
  <Pagination align="center" hideOnSinglePage showSizeChanger={false} total={total || 0} {...props} />
)
