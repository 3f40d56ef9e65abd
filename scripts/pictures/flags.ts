import { readdirSync, readFileSync } from "node:fs";

const SET = "node_modules/country-flag-icons/3x2";

const flag = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 32">${content}</svg>`;
const stripes = (direction: "rows" | "columns", ...colors: string[]) =>
  colors
    .map((color, index) => {
      const share = 1 / colors.length;
      return direction === "rows"
        ? `<path fill="${color}" d="M0 ${32 * share * index}h48v${32 * share}H0z"/>`
        : `<path fill="${color}" d="M${48 * share * index} 0h${48 * share}v32H${48 * share * index}z"/>`;
    })
    .join("");
const star = (x: number, y: number, size: number, color: string) => {
  const corners = Array.from({ length: 10 }, (_, index) => {
    const [angle, radius] = [((index * 36 - 90) * Math.PI) / 180, index % 2 ? size * 0.382 : size];
    return `${x + Math.cos(angle) * radius} ${y + Math.sin(angle) * radius}`;
  });
  return `<path fill="${color}" d="M${corners.join("L")}z"/>`;
};
const rings = (color: string, width: number, ...circles: [number, number, number][]) =>
  circles
    .map(
      ([x, y, r]) =>
        `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${color}" stroke-width="${width}"/>`,
    )
    .join("");

/** Flags that the app finds by name, with the codes that the flag set has for them. */
const renamed = {
  abkhazia: "XA",
  england: "GB-ENG",
  kosovo: "XK",
  northernCyprus: "XC",
  scotland: "GB-SCT",
  southOssetia: "XO",
  wales: "GB-WLS",
};

/** Flags that the set lacks. */
const drawn = {
  AN: flag(
    `<path fill="#fff" d="M0 0h48v32H0z"/><path fill="#dc171d" d="M18 0h12v32H18z"/><path fill="#012a87" d="M0 10.7h48v10.6H0z"/>${[
      [15, 14.2],
      [24, 13.6],
      [33, 14.2],
      [19, 18.6],
      [29, 18.6],
    ]
      .map(([x = 0, y = 0]) => star(x, y, 2.2, "#fff"))
      .join("")}`,
  ),
  basqueCountry: flag(
    `<path fill="#d52b1e" d="M0 0h48v32H0z"/><path stroke="#009b48" stroke-width="4.4" d="M0 0l48 32M48 0L0 32"/><path stroke="#fff" stroke-width="4.4" d="M24 0v32M0 16h48"/>`,
  ),
  britishAntarcticTerritory: flag(
    `<path fill="#fff" d="M0 0h48v32H0z"/><path fill="#012169" d="M0 0h24v16H0z"/><path stroke="#fff" stroke-width="3.2" d="M0 0l24 16M24 0L0 16"/><path stroke="#c8102e" stroke-width="1.2" d="M0 0l24 16M24 0L0 16"/><path stroke="#fff" stroke-width="5" d="M12 0v16M0 8h24"/><path stroke="#c8102e" stroke-width="3" d="M12 0v16M0 8h24"/><path fill="#dfe9f3" stroke="#012169" stroke-width=".6" d="M31 10h10v9c0 4-3 6-5 7-2-1-5-3-5-7z"/><path fill="#c8102e" d="M35 12h2v9h-2z"/>`,
  ),
  commonwealth: flag(
    `<path fill="#002f87" d="M0 0h48v32H0z"/><circle cx="24" cy="16" r="6" fill="#ffd100"/>${rings("#ffd100", 1, [24, 16, 8.5])}<path stroke="#ffd100" stroke-width="1.4" stroke-dasharray="1 1.6" fill="none" d="M14 10a11.5 11.5 0 0 0 0 12M34 10a11.5 11.5 0 0 1 0 12"/>`,
  ),
  blankFlag: flag(`<path fill="#fff" stroke="#c8cad6" d="M.5.5h47v31H.5z"/>`),
  mars: flag(stripes("columns", "#d03a2b", "#2a9d4b", "#2155c4")),
  nagornoKarabakh: flag(
    `${stripes("rows", "#d90012", "#0033a0", "#f2a800")}<path fill="none" stroke="#fff" stroke-width="2.6" d="M48 0h-4v4h-4v4h-4v4h-4v8h4v4h4v4h4v4h4"/>`,
  ),
  nato: flag(
    `<path fill="#004990" d="M0 0h48v32H0z"/>${rings("#fff", 0.8, [24, 16, 7.5])}<path fill="#fff" d="M24 6l2 8 8 2-8 2-2 8-2-8-8-2 8-2z"/><path stroke="#fff" d="M24 2v3M24 27v3M10 16h3M35 16h3"/>`,
  ),
  olympics: flag(
    `<path fill="#fff" d="M0 0h48v32H0z"/>${rings("#0081c8", 1.4, [13, 13.5, 5])}${rings("#000", 1.4, [24, 13.5, 5])}${rings("#ee334e", 1.4, [35, 13.5, 5])}${rings("#fcb131", 1.4, [18.5, 18.5, 5])}${rings("#00a651", 1.4, [29.5, 18.5, 5])}`,
  ),
  redCross: flag(
    `<path fill="#fff" d="M0 0h48v32H0z"/><path fill="#e30613" d="M20.5 5.5h7v7h7v7h-7v7h-7v-7h-7v-7h7z"/>`,
  ),
  somaliland: flag(`${stripes("rows", "#006c35", "#fff", "#d21034")}${star(24, 16, 5, "#000")}`),
  unitedNations: flag(
    `<path fill="#4b92db" d="M0 0h48v32H0z"/>${rings("#fff", 0.8, [24, 15, 6], [24, 15, 3.2])}<path stroke="#fff" stroke-width=".8" d="M18 15h12M24 9v12"/><path fill="none" stroke="#fff" stroke-width="1.5" stroke-linecap="round" d="M17.5 8.5a9.4 9.4 0 0 0 5.5 15.6M30.5 8.5a9.4 9.4 0 0 1-5.5 15.6"/>`,
  ),
  unknown: flag(
    `<path fill="#dcdde8" d="M0 0h48v32H0z"/><path fill="none" stroke="#6b6e9e" stroke-width="3" stroke-linecap="round" d="M20 12.5a4.2 4.2 0 1 1 6 3.6c-1.4.7-2 1.6-2 3.2M24 23.8v.1"/>`,
  ),
};

/** Region codes of the set under which the app offers no flag. */
const LEFT_OUT = "AC BQ BV CP DG EA GF GP HM IO PM RE SJ SX TA UM XA XC XK XO".split(" ");

/** Every flag as an SVG document, by region code or by name. */
export function flagDocuments(): Record<string, string> {
  const read = (code: string) => readFileSync(`${SET}/${code}.svg`, "utf8");
  const codes = readdirSync(SET)
    .map((file) => file.replace(".svg", ""))
    .filter((code) => /^[A-Z]{2}$/.test(code) && !LEFT_OUT.includes(code));
  return {
    ...Object.fromEntries(codes.map((code) => [code, read(code)])),
    ...Object.fromEntries(Object.entries(renamed).map(([name, code]) => [name, read(code)])),
    ...drawn,
  };
}
