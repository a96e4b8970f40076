import { Pagination, type PaginationProps } from 'antd'

export const Pager = ({ total, ...props }: Pick<PaginationProps, 'current' | 'pageSize' | 'total' | 'onChange'>) => (
  <Pagination align="center" hideOnSinglePage showSizeChanger={false} total={total || 0} {...props} />
)
