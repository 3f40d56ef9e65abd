/**
 * Draws the film that the simulated doors' cameras show: somebody waits for a minute. Packs it as VP8 twice: mirrored
 * for calls, and unmirrored for captures. Run it after a change: node simulator/doorPeer/drawFilm.mjs
 */
import { writeFile } from "node:fs/promises";
import { createServer } from "node:http";
import { join } from "node:path";
import { chromium } from "playwright-core";
import { findChromium } from "../../scripts/lib/programs.mjs";

async function film({ mirrored, width, height, seconds, rate }) {
  const canvas = new OffscreenCanvas(width, height);
  const pen = canvas.getContext("2d");

  const fill = (color, draw) => {
    pen.fillStyle = color;
    pen.beginPath();
    draw(pen);
    pen.fill();
  };
  const stroke = (color, lineWidth, draw) => {
    Object.assign(pen, { strokeStyle: color, lineWidth, lineCap: "round", lineJoin: "round" });
    pen.beginPath();
    draw(pen);
    pen.stroke();
  };
  const box = (color, x, y, w, h, radius = 0) => fill(color, () => pen.roundRect(x, y, w, h, radius));
  const disc = (color, x, y, rx, ry = rx) => fill(color, () => pen.ellipse(x, y, rx, ry, 0, 0, 7));

  function garden() {
    box("#BFDDEB", 0, 0, width, 300);
    disc("#E8F3F8", 196, 76, 42, 18);
    disc("#E8F3F8", 210, 64, 26, 21);
    box("#E9DFCE", 400, 130, 210, 170);
    fill("#B5654A", () => {
      pen.moveTo(380, 135);
      pen.lineTo(505, 60);
      pen.lineTo(630, 135);
    });
    box("#7FA3B5", 435, 170, 50, 55, 3);
    box("#7FA3B5", 535, 170, 50, 55, 3);
    box("#7A5A43", 88, 170, 16, 130);
    disc("#5E9255", 96, 140, 62, 56);
    disc("#6FA463", 78, 118, 34, 30);
    box("#4F8049", 0, 268, width, 70, 18);
    box("#8DB272", 0, 320, width, 160);
    fill("#D8CDB8", () => {
      pen.moveTo(265, 320);
      pen.lineTo(375, 320);
      pen.lineTo(520, 480);
      pen.lineTo(120, 480);
    });
    for (let x = 262; x <= 378; x += 19) box("#4A4E69", x, 232, 6, 92, 3);
    box("#4A4E69", 258, 250, 126, 6, 3);
    box("#4A4E69", 258, 304, 126, 6, 3);
  }

  function visitor(at) {
    const sway = Math.sin(at * 0.9) * 4;
    const isWaving = at % 10 > 6 && at % 10 < 9;
    const wave = isWaving ? Math.sin(at * 9) * 16 : 0;
    const x = 320 + sway;
    if (isWaving) {
      stroke("#2F6FA8", 34, () => {
        pen.moveTo(x + 72, 390);
        pen.lineTo(x + 128, 350);
        pen.lineTo(x + 130 + wave * 0.6, 272);
      });
      disc("#E2AE8B", x + 131 + wave, 246, 19, 22);
    }
    fill("#2F6FA8", () => pen.roundRect(x - 100, 338, 200, 200, 66));
    box("#FFAA0B", x - 100, 420, 200, 14);
    box("#E2AE8B", x - 21, 296, 42, 60, 18);
    disc("#E2AE8B", x, 236, 60, 74);
    disc("#E2AE8B", x - 60, 244, 10, 15);
    disc("#E2AE8B", x + 60, 244, 10, 15);
    fill("#24567F", () => {
      pen.ellipse(x, 206, 65, 58, 0, Math.PI, 0);
      pen.roundRect(x - 78, 198, 156, 15, 7);
    });
    const look = Math.sin(at * 0.5) * 4;
    const isBlinking = at % 4 > 3.8;
    for (const side of [-24, 24]) disc("#2B2D42", x + side + look, 240, 6, isBlinking ? 1 : 7);
    stroke("#C98F6D", 5, () => {
      pen.moveTo(x + look, 250);
      pen.lineTo(x + look + 3, 264);
    });
    stroke("#9C4F3F", 5, () => pen.arc(x + look, 268, 20, 0.5, Math.PI - 0.5));
    box("#C99A63", x - 96, 404, 116, 80, 5);
    box("#E3C08F", x - 48, 404, 20, 80);
  }

  function clock(at) {
    const second = Math.floor(at);
    // In the part of the film that every page shows: upright phones and square tiles cut off its sides, wide frames its
    // top and its bottom.
    const [x, y] = [width / 2 - 29, 134];
    box("#171937", x - 20, y - 20, 98, 40, 20);
    stroke("#FFFFFF", 3, () => pen.arc(x, y, 12, 0, 7));
    const angle = (second / 30) * Math.PI - Math.PI / 2;
    stroke("#FFAA0B", 3, () => {
      pen.moveTo(x, y);
      pen.lineTo(x + Math.cos(angle) * 8, y + Math.sin(angle) * 8);
    });
    pen.fillStyle = "#FFFFFF";
    pen.font = "bold 22px sans-serif";
    pen.fillText(`:${String(second).padStart(2, "0")}`, x + 25, y + 8);
  }

  const frames = [];
  const encoder = new VideoEncoder({
    output(chunk) {
      const frame = new Uint8Array(chunk.byteLength);
      chunk.copyTo(frame);
      frames.push(frame);
    },
    error(error) {
      throw error;
    },
  });
  encoder.configure({
    codec: "vp8",
    width,
    height,
    bitrate: 150_000,
    framerate: rate,
    latencyMode: "quality",
  });
  for (let index = 0; index < seconds * rate; index += 1) {
    const at = index / rate;
    pen.setTransform(mirrored ? -1 : 1, 0, 0, 1, mirrored ? width : 0, 0);
    garden();
    clock(at);
    pen.translate(0, 16);
    visitor(at);
    const frame = new VideoFrame(canvas, { timestamp: at * 1e6 });
    encoder.encode(frame, { keyFrame: index % (3 * rate) === 0 });
    frame.close();
    while (encoder.encodeQueueSize > 4) await new Promise((resolve) => setTimeout(resolve, 2));
  }
  await encoder.flush();
  return frames.map((frame) => btoa(String.fromCharCode(...frame)));
}

/** Returns an IVF file: a header of 32 bytes, then the length, the number and the content of each frame. */
function pack(frames, { width, height, rate }) {
  const header = Buffer.alloc(32);
  header.write("DKIF\0\0 \0VP80", "latin1");
  header.writeUInt16LE(width, 12);
  header.writeUInt16LE(height, 14);
  header.writeUInt32LE(rate, 16);
  header.writeUInt32LE(1, 20);
  header.writeUInt32LE(frames.length, 24);
  const parts = frames.map((frame, index) => {
    const place = Buffer.alloc(12);
    place.writeUInt32LE(frame.length, 0);
    place.writeUInt32LE(index, 4);
    return Buffer.concat([place, frame]);
  });
  return Buffer.concat([header, ...parts]);
}

const look = { width: 640, height: 480, seconds: 60, rate: 8 };
// Browsers encode on secure pages only, such as those of this machine.
const server = createServer((_, response) => response.end("<!doctype html>")).listen(0, "127.0.0.1");
await new Promise((resolve) => server.once("listening", resolve));
const browser = await chromium.launch({ executablePath: await findChromium() });
const page = await browser.newPage();
await page.goto(`http://127.0.0.1:${server.address().port}`);
for (const [name, mirrored] of [
  ["live", true],
  ["capture", false],
]) {
  const frames = await page.evaluate(film, { ...look, mirrored });
  const file = join(import.meta.dirname, `${name}.ivf`);
  const packed = pack(
    frames.map((frame) => Buffer.from(frame, "base64")),
    look,
  );
  await writeFile(file, packed);
  console.log(file, packed.length, "bytes");
}
await browser.close();
server.close();
