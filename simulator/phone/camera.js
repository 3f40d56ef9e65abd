/*
 * Puts a picture into the app's state as `cameraView`: an image file read as a data URL, or else a
 * typed code that the simulator draws.
 */
import { app } from "./app.js";

const form = document.querySelector("#camera");

function readFile(file) {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}

async function drawCode(text) {
  const answer = await fetch(`/_sim/code?text=${encodeURIComponent(text)}`);
  return (await answer.json()).picture;
}

form.onsubmit = async (event) => {
  event.preventDefault();
  const { code, picture } = form.elements;
  const [file] = picture.files;
  // With neither file nor code, the picture set before stays.
  if (!file && !code.value) return;
  app.change({ cameraView: await (file ? readFile(file) : drawCode(code.value)) });
};
form.onreset = () => app.change({ cameraView: undefined });
