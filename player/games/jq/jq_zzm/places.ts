import { points } from '../picture-places.ts'

/**
 * By a picture's folder: its ten letters, and the left upper corners of their hiding places, in design pixels from the
 * left upper corner of the layer's 4:3 part.
 */
const table = {
  aa: {
    letters: 'VXOYARMHLW',
    corners: '218,204 182,291 723,217 370,354 212,499 303,492 383,525 774,515 672,472 679,570',
  },
  bb: {
    letters: 'HYBUELTANG',
    corners: '252,233 326,251 276,538 516,425 665,265 597,505 717,502 645,460 200,331 436,406',
  },
  cc: {
    letters: 'SWTHEULPMA',
    corners: '206,433 391,565 674,302 477,610 609,595 660,556 627,485 727,453 753,395 285,557',
  },
  dd: {
    letters: 'YOAEXNKHCT',
    corners: '333,463 396,361 423,471 507,481 673,295 517,558 600,594 660,575 469,596 422,560',
  },
  ee: {
    letters: 'ZLMEVPTKIU',
    corners: '335,322 386,393 441,335 512,436 556,391 434,512 288,553 520,650 650,558 730,572',
  },
  ff: {
    letters: 'VWLNMJPKCE',
    corners: '252,486 336,426 355,465 223,401 604,406 411,518 693,340 575,534 680,518 748,508',
  },
  xx: {
    letters: 'ANOBEYUHDT',
    corners: '194,280 398,335 489,243 287,493 446,449 461,562 621,500 678,490 745,412 773,448',
  },
  hh: {
    letters: 'ADEFVOTNMH',
    corners: '451,400 770,360 320,300 193,246 285,444 777,190 634,293 506,527 411,558 703,399',
  },
  ii: {
    letters: 'YKMDZFCQAT',
    corners: '276,304 328,340 400,310 502,272 597,278 718,244 680,357 731,380 788,447 487,473',
  },
  jj: {
    letters: 'SEPIWDTGXV',
    corners: '417,245 238,401 522,455 614,366 704,430 760,454 707,528 692,613 770,606 600,548',
  },
  kk: {
    letters: 'TJHADGFOVE',
    corners: '614,220 373,320 215,360 390,428 301,506 260,578 588,500 657,624 748,590 655,320',
  },
  ll: {
    letters: 'FWFCVJOMYA',
    corners: '260,329 477,660 534,650 742,558 580,460 500,380 736,340 590,292 447,314 248,428',
  },
  nn: {
    letters: 'OCEVMSDQYI',
    corners: '314,453 224,460 235,660 558,594 370,606 518,513 657,484 710,448 794,532 800,650',
  },
  mm: {
    letters: 'CDMWVLEAXN',
    corners: '675,562 314,480 436,488 736,453 678,345 291,258 429,320 564,260 712,239 531,607',
  },
  oo: {
    letters: 'DSBZHEFACY',
    corners: '307,282 195,394 382,413 256,518 332,472 454,462 524,401 590,468 650,534 713,317',
  },
  pp: {
    letters: 'JFLVQMZSXA',
    corners: '330,541 300,468 481,547 730,561 793,432 522,420 408,403 594,417 810,474 336,422',
  },
  zz: {
    letters: 'VGMEUDBACW',
    corners: '440,622 594,593 561,510 590,452 664,486 700,430 430,420 522,351 710,330 518,226',
  },
  yy: {
    letters: 'UEGDMBHPJC',
    corners: '436,502 523,495 676,425 564,406 508,400 504,376 558,311 596,314 660,341 342,253',
  },
  qq: {
    letters: 'EBVTCQUNFW',
    corners: '363,262 464,300 260,450 320,492 379,475 595,508 415,570 770,632 568,400 361,358',
  },
  rr: {
    letters: 'LEOJSZWNHV',
    corners: '450,249 461,330 620,384 610,458 474,500 537,504 530,637 250,594 757,600 785,637',
  },
}

/** Side of the square in which a letter hides, in design pixels. */
const SIDE = 36
/** Places, by picture, that get a lower box, because whole squares would overlap there. */
const flat: Record<string, number[]> = { yy: [4, 5] }

export const pictures = Object.entries(table).map(([folder, { letters, corners }]) => ({
  folder,
  places: points(corners).map(([x, y], k) => ({
    name: `${folder}${k + 1}`,
    letter: letters[k],
    x,
    y,
    width: SIDE,
    height: flat[folder]?.includes(k) ? 24 : SIDE,
  })),
}))

/** The picture in design pixels: its left upper corner, counted from that of the layer's 4:3 part, and its size. */
export const picture = { x: 40, y: 175, width: 940, height: 530 }
