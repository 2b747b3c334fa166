/** Sources name files of the service by their place under `/storage`; learners need whole addresses. */
export type Addresses = {
  picture(name: string): string;
  sound(name: string): string;
  video(name: string): string;
};

export function addressesAt(origin: string): Addresses {
  const under = (folder: string, ending: string) => (name: string) =>
    `${origin}/storage/${folder}/${name}.${ending}`;
  return {
    picture: under("pictures", "jpg"),
    sound: under("samples", "mp3"),
    video: under("samples", "mp4"),
  };
}
