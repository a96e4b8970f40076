/** A round at level 1 shows one of them. */
export const words = `
  bowl plan book table moon phone china star flag coat apple hand rain door talk boat lake skirt clean glass look nine class good
  wall ball desk floor park love blue much dirty maths both play left right join paper piece water give here close match open come
  time radio knife ruler sorry make world many like table look house tree river front jump lion baby today tiger talk after wait
  read must light clock half past tell draw other game study watch floor sweep lunch down know shop girl still room news five hurry
  well music women first group cross april july words card tooth kiss
`
  .trim()
  .split(/\s+/)
