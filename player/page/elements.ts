import './style.css'

type Twin = '' | '2'

/** Two copies of an element that both eyes must see. The second shows only if each eye has a half of the page. */
const both = (copy: (twin: Twin) => string) =>
  `<div class="half">${copy('')}</div><div class="half twin">${copy('2')}</div>`

const picture = (file: string) => `<img alt="" data-file="${file}">`

/** Pictures that join the active tab to the panel: for tab 1 and 2 in the caring mode, then in the ordinary mode. */
const tabJoins = ['border1.png', 'border1-1.png', 'border2.png', 'border2-1.png']

const menu = both(
  n => `
    <div class="menu-panel">
      <nav>
        <button type="button" class="select-nav-item on" id="select-nav-item${n}"></button>
        <button type="button" class="select-nav-help" id="select-nav-help${n}"></button>
      </nav>
      <div class="menu-body">
        ${tabJoins.map((file, k) => `<img alt="" class="nav-border" id="nav-border-${k + 1}${n}" data-file="${file}" hidden>`).join('')}
        <div class="select-content" id="select-content${n}">
          <p class="status"></p>
          <div class="tiles">
            ${[0, 1, 2].map(k => `<button type="button" class="tile" id="game_index${k}${n}" data-tile="${k}"><span id="game${k}name${n}"></span></button>`).join('')}
          </div>
          <fieldset class="colour-choice">
            ${['fc', 'fk'].map((id, value) => `<label><input type="radio" name="game_fcfk${n}" value="${value}"><span id="${id}${n}"></span></label>`).join('')}
          </fieldset>
        </div>
        <div class="select-help" id="select-help${n}" hidden></div>
      </div>
      <button type="button" class="confirm" id="start${n}"></button>
    </div>`,
)

const rest = both(
  n => `
    <div class="card">
      ${picture('glasses.png')}
      <h1 class="tip"></h1>
      <p class="train-cover" id="train-cover${n}"></p>
      <button type="button" class="confirm" id="second${n}"></button>
    </div>`,
)

const over = both(
  n => `
    <div class="card">
      <h1 class="tip"></h1>
      <p class="train-end" id="train-end${n}"></p>
      ${picture('smiling.png')}
      <div class="buttons">
        <button type="button" class="confirm" id="over${n}"></button>
        <span class="reportBtn" id="reportBtn${n && '1'}">
          <button type="button" class="confirm" id="showReport${n}">查看训练报告</button>
        </span>
      </div>
    </div>`,
)

const levelUp = both(
  n => `
    <div class="grade-super-enter">
      <img alt="" class="super-bg" id="super-bg${n}">
      <img alt="" class="super-icon" id="super-icon${n}">
    </div>
    <div class="grade-super-txt-box">
      <strong class="grade-super-txt" id="grade-super-txt${n}"></strong>
      <span><span class="reward"></span> <b class="grade-super-score" id="grade-super-score${n}"></b></span>
    </div>`,
)

const gradeDown = both(
  n => `
    <div class="grade-down-box">
      ${picture('grade-down.png')}
      <div class="grade-down-txt-box">
        <span><span class="reward"></span> <b class="grade-down-score" id="grade-down-score${n}"></b></span>
        <strong class="grade-down-txt" id="grade-down-txt${n}"></strong>
      </div>
    </div>`,
)

document.body.innerHTML = `
  <div id="pattern"></div>
  <div id="game"></div>
  <div id="log" hidden></div>
  <button type="button" id="game-change" hidden></button>
  <div id="time">${both(n => `<span class="remaining" id="time-${n ? 'left' : 'right'}"></span>`)}</div>
  <div id="grade-mask" hidden></div>
  <div id="grade-super" hidden>${levelUp}</div>
  <div id="grade-down" hidden>${gradeDown}</div>
  <div id="select-game" hidden>${menu}</div>
  <div id="train-guide" class="green" hidden>${rest}</div>
  <div id="train-over" class="green" hidden>${over}</div>
  <div id="loading">${both(() => `${picture('loading.png')}<p class="loading-text"></p>`)}</div>
  <div id="mask-box" hidden>${both(n => `<button type="button" class="mask-btn" id="mask-btn${n || '1'}"></button>`)}</div>
  <div id="debug" hidden></div>
  <div id="report" hidden>
    <h1>训练报告</h1>
    <button type="button" id="report-close">关闭</button>
    <pre id="report-content"></pre>
  </div>`

export const element = (id: string) => document.getElementById(id)!

export const all = <E extends HTMLElement>(selector: string) => [...document.querySelectorAll<E>(selector)]

export function show(id: string, shown = true) {
  element(id).hidden = !shown
}

export const hide = (...ids: string[]) => {
  for (const id of ids) show(id, false)
}

/** Writes plain text into both copies of an element. Both are seen if each eye has a half of the page. */
export function write(selector: string, text: string | number) {
  for (const one of all(selector)) one.textContent = String(text)
}

/** Answers a click on an element, or on its copy for the other eye. */
export function click(selector: string, then: (button: HTMLElement) => void) {
  for (const button of all(selector)) button.addEventListener('click', () => then(button))
}
