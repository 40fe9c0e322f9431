# What play, test and bench share: the machine's libraries, the build, a screen where there is none.

need_sdk() {
  command -v dotnet >/dev/null && dotnet --list-sdks | grep -q '^10\.' && return
  echo "The .NET 10 SDK is needed: https://dot.net" >&2
  exit 1
}

# A window needs these on Linux; other systems bring all that it takes.
need_libraries() {
  [ "$(uname)" = Linux ] || return 0
  local library package missing=()
  while read -r library package; do
    ldconfig -p | grep -q "$library" || missing+=("$package")
  done <<'LIST'
libX11.so.6 libx11-6
libXrandr.so.2 libxrandr2
libXinerama.so.1 libxinerama1
libXcursor.so.1 libxcursor1
libXi.so.6 libxi6
libGL.so.1 libgl1
libGLX_mesa.so.0 libglx-mesa0
libasound.so.2 libasound2
libfontconfig.so.1 libfontconfig1
LIST
  [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] || command -v Xvfb >/dev/null || missing+=(xvfb)
  [ ${#missing[@]} -gt 0 ] || return 0
  if command -v apt-get >/dev/null && [ "$(id -u)" = 0 ]; then
    { apt-get update -q && DEBIAN_FRONTEND=noninteractive apt-get install -y -q "${missing[@]}"; } >/dev/null 2>&1 && return
    echo "Could not install: ${missing[*]}" >&2
  elif command -v apt-get >/dev/null; then
    echo "Some system libraries are missing. Install them with: sudo apt-get install ${missing[*]}" >&2
  else
    echo "Some system libraries are missing: ${missing[*]} (Debian's names)" >&2
  fi
  exit 1
}

# Quiet, and only when a source is newer than the last build.
build() {
  local stamp=artifacts/built-$1
  if [ -e "$stamp" ] && [ -z "$(find engine client server desktop tests ./*.props -newer "$stamp" -not -path '*/workshop/*' -print -quit)" ]; then
    return
  fi
  mkdir -p artifacts
  touch "$stamp.new"
  if ! dotnet build "$1" -c Release --nologo -v quiet >artifacts/build.log 2>&1; then
    grep -E 'error|warning' artifacts/build.log | sort -u >&2 || cat artifacts/build.log >&2
    exit 1
  fi
  mv "$stamp.new" "$stamp"
}

# Runs a command, with a screen of its own where the machine has none.
virtual_screen() {
  if [ "$(uname)" != Linux ] || [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ]; then
    "$@"
    return
  fi
  local number status=0
  coproc SCREEN { exec Xvfb -displayfd 1 -screen 0 1280x720x24 -nolisten tcp 2>/dev/null; }
  local screen=$SCREEN_PID
  read -r -t 20 number <&"${SCREEN[0]}" || { echo "No virtual screen could be started." >&2; exit 1; }
  DISPLAY=:$number "$@" || status=$?
  kill "$screen" 2>/dev/null || true
  return $status
}
