import type { Permission } from "./types";

/** A browser asks when the camera or the microphone is first used. */
export const askStartPermissions = async (): Promise<"granted" | "refused"> => "granted";

export async function askPermission(name: "camera" | "microphone"): Promise<Permission> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia(
      name === "camera" ? { video: true } : { audio: true },
    );
    for (const track of stream.getTracks()) track.stop();
    return "granted";
  } catch {
    const state = await navigator.permissions
      .query({ name: name as PermissionName })
      .then((status) => status.state)
      .catch(() => "prompt");
    return state === "denied" ? "blocked" : "denied";
  }
}

/** Only looks, and asks nothing. */
export async function mayUseCamera(): Promise<boolean> {
  const { state } = await navigator.permissions.query({
    name: "camera" as PermissionName,
  });
  return state === "granted";
}

/** A page can't open the browser's settings. */
export function openSystemSettings() {}
