import { arcLine, line, ray, ring, solid, stroke } from "../kit/ink";
import { path } from "../kit/path";
import { around, move, type Point, type Shape, scale } from "../kit/shape";

// The sky: sun, moon, clouds and what falls from them.

const crescent = () => path("M40.5 28.5A17 17 0 1 1 20 7.5A13.5 13.5 0 0 0 40.5 28.5Z");
const crescentAt = (x: number, y: number, size: number) => move(scale(crescent(), size), x - 24, y - 24);
export const moonAt = (x: number, y: number, size: number) => stroke(crescentAt(x, y, size));

export const sun = () => [...ring(24, 24, 8), ...around(8, line("M24 6.5V9.5"))];
export const moon = () => stroke(crescent());

/** Half a sun above the ground, and over it an arrow that says where it goes. */
export const sunHalf = (goes: "up" | "down") => {
  const center: Point = [24, 38];
  return [
    ...line("M1.5 44.5H46.5"),
    ...arcLine(...center, 9.5, 180, 360),
    ...[180, 215, 325, 360].flatMap((angle) => ray(center, 15.5, 19, angle)),
    ...line("M24 3.5V19.5"),
    ...(goes === "up" ? line("M17 10L24 3.5L31 10") : line("M17 13L24 19.5L31 13")),
  ];
};

const cloudPath = "M14 33.5A7.5 7.5 0 0 1 13 18.6A11.5 11.5 0 0 1 35 17.2A8.3 8.3 0 0 1 35.5 33.5Z";
const cloud = () => line(cloudPath);
const cloudHigh = () => move(cloud(), 0, -5.5);
// A little smaller than by day, to leave room for the moon.
const cloudAtNight = () => stroke(scale(path(cloudPath), 0.86, [5, 33.5]));
const smallMoon = () => solid(crescentAt(41, 12.5, 0.34));

// The sun or the moon that shows above a cloud, at its upper right.
const sunBehind = () => [
  ...arcLine(32, 16, 6.5, -155, 55),
  ...[-150, -105, -60, -15, 30].flatMap((angle) => ray([32, 16], 11.3, 12.3, angle)),
];
const moonBehind = () => moonAt(36, 12.5, 0.5);

const lowCloud = () => line("M12.5 41.5A6.5 6.5 0 0 1 12 28.5A10 10 0 0 1 30.8 27.4A7.1 7.1 0 0 1 31 41.5Z");

const rain = (...drops: number[]) => drops.flatMap((x) => line(`M${x} 34L${x - 3} 41.5`));
const flake = (x: number, y: number) => around(3, line(`M${x - 2.8} ${y}H${x + 2.8}`, 0, 2), [x, y], 30);
const bolt = () => line("M25.5 30L20 37H27L22.5 43.5", 0.5);
const mist = () => line("M8 34.5H33M15 41.5H40");

const nightCloud = () => move([...cloudAtNight(), ...smallMoon()], 0, -5.5);

/** One drawing for each kind of weather. Those for the night show the moon. */
export const skies: Record<string, () => Shape> = {
  clear: sun,
  clear_night: moon,
  scattered_clouds: () => [...sunBehind(), ...lowCloud()],
  scattered_clouds_night: () => [...moonBehind(), ...lowCloud()],
  clouds: cloud,
  clouds_night: () => [...cloudAtNight(), ...smallMoon()],
  light_rain: () => [...cloudHigh(), ...rain(19.5, 29.5)],
  light_rain_night: () => [...nightCloud(), ...rain(19.5, 29.5)],
  rain: () => [...cloudHigh(), ...rain(16, 25, 34)],
  rain_night: () => [...nightCloud(), ...rain(16, 25, 34)],
  sleet: () => [...cloudHigh(), ...rain(17.5), ...flake(30, 38)],
  sleet_night: () => [...nightCloud(), ...rain(17.5), ...flake(30, 38)],
  snow: () => [...cloudHigh(), ...flake(15, 36), ...flake(24, 41), ...flake(33, 36)],
  snow_night: () => [...nightCloud(), ...flake(15, 36), ...flake(24, 41), ...flake(33, 36)],
  thunderstorm: () => [...cloudHigh(), ...bolt()],
  thunderstorm_night: () => [...nightCloud(), ...bolt()],
  mist: () => [...cloudHigh(), ...mist()],
  mist_night: () => [...nightCloud(), ...mist()],
};
