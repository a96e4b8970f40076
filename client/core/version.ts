export const VersionConfig = {
  version: '3.0.3',
  version_code: 20240105,
  current_assets_version: '1.0.240105',
  product_time: '2024-01-05',
}
