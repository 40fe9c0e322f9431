# What play, test, bench and format share: the machine's libraries, the build, a screen where there is none.

root=$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd)
program=$root/artifacts/publish/desktop/release/Quorvale
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1

# Makes the machine ready and builds a project.
prepare() {
  need_sdk
  need_libraries
  build "$1"
}

# What the game itself would say too, but only once it is built.
need_system() {
  [ "$(uname)" = Linux ] || return 0
  if [ "$(uname -m)" != x86_64 ] || ! printf 'glibc 2.35\n%s\n' "$(getconf GNU_LIBC_VERSION 2>/dev/null)" | sort -CV; then
    echo "On Linux the game needs a 64-bit Intel or AMD processor and glibc 2.35, as in Debian 12 and Ubuntu 22.04." >&2
    exit 1
  fi
  if ! has_display && [ -n "${WAYLAND_DISPLAY:-}" ]; then
    echo "Under Wayland the game needs XWayland. Install it and log in again." >&2
    exit 1
  fi
}

# The window needs X11, under Wayland too.
has_display() {
  [ "$(uname)" != Linux ] || [ -n "${DISPLAY:-}" ]
}

need_sdk() {
  grep -q '^10\.' <<<"$(dotnet --list-sdks 2>/dev/null)" && return
  echo "The .NET 10 SDK is needed: https://dot.net" >&2
  exit 1
}

# The libraries that a window needs on Linux; other systems bring them along. Those for sound come with any system that plays it.
need_libraries() {
  [ "$(uname)" = Linux ] || return 0
  local present library package missing=()
  present=$(PATH=$PATH:/sbin:/usr/sbin ldconfig -p 2>/dev/null) || return 0 # the game itself will say what it lacks
  while read -r library package; do
    [[ $present == *"$library"* ]] || missing+=("$package")
  done <<'LIST'
libX11.so.6 libx11-6
libXrandr.so.2 libxrandr2
libXinerama.so.1 libxinerama1
libXcursor.so.1 libxcursor1
libXi.so.6 libxi6
libGL.so.1 libgl1
LIST
  if ! has_display; then # a virtual screen, simulated mouse and keys, and OpenGL without a graphics card
    command -v Xvfb >/dev/null || missing+=(xvfb)
    command -v xdotool >/dev/null || missing+=(xdotool)
    [[ $present == *libGLX_mesa.so.0* ]] || missing+=(libglx-mesa0)
    [ -n "$(find /usr/lib* -maxdepth 3 -name swrast_dri.so -print -quit 2>/dev/null)" ] || missing+=(libgl1-mesa-dri)
  fi
  [ ${#missing[@]} = 0 ] || install_packages "${missing[@]}"
}

install_packages() {
  if ! command -v apt-get >/dev/null; then
    echo "Some system libraries are missing: $* (Debian's names)" >&2
  elif [ "$(id -u)" != 0 ]; then
    echo "Some system libraries are missing. Install them with: sudo apt-get install $*" >&2
  else
    tell "Installing $*"
    apt-get update -q >/dev/null 2>&1 || true # the packages may come from the sources that still work
    DEBIAN_FRONTEND=noninteractive apt-get install -y -q --no-install-recommends "$@" >/dev/null 2>&1 && return
    echo "Could not install: $*" >&2
  fi
  exit 1
}

# Says what takes long, if the output is a terminal.
tell() {
  [ ! -t 2 ] || echo "$1 …" >&2
}

# Quiet, and only when a source is newer than the last build.
build() (
  cd "$root"
  local verb=build result=artifacts/bin stamp=artifacts/built-$1 sources=(engine client server "$1" desktop ./*.props .editorconfig BannedSymbols.txt)
  [ "$1" != desktop ] || verb=publish result=$program # compiled ahead, as players get it
  is_built() { [ -e "$stamp" ] && [ -e "$result" ] && [ -z "$(find "${sources[@]}" -newer "$stamp" -print -quit)" ]; }
  ! is_built || return 0
  tell Building
  if ! { mkdir -p artifacts && touch artifacts/lock; } 2>/dev/null; then
    echo "This has to be built first, but nothing can be written in $root. Copy that folder to one of your own and start there." >&2
    exit 1
  fi
  # a second game, started meanwhile, waits for the first one's build, unless the system or the folder knows no locks
  exec 9>artifacts/lock
  flock 9 2>/dev/null || true
  ! is_built || return 0
  touch "$stamp.new"
  if ! dotnet $verb "$1" -c Release -v quiet >artifacts/build.log 2>&1 9>&-; then # build servers stay, and would keep the lock
    grep -E 'error|warning' artifacts/build.log | sort -u >&2 || cat artifacts/build.log >&2
    ! grep -q 'error IDE' artifacts/build.log || echo "The code breaks a rule of .editorconfig. Mend it with: ./format" >&2
    exit 1
  fi
  mv "$stamp.new" "$stamp"
)

# Runs the pinned CSharpier over the project: "format" or "check".
formatter() (
  cd "$root"
  dotnet tool restore >/dev/null
  dotnet csharpier "$1" .
)

check_format() {
  formatter check && return
  echo "Some files are not formatted. Mend them with: ./format" >&2
  exit 1
}

# Runs a command, with a screen of its own where the machine has none.
virtual_screen() (
  has_display && exec "$@"
  local number
  exec 3< <(exec Xvfb -displayfd 1 -screen 0 1280x720x24 -nolisten tcp -noreset 2>/dev/null)
  trap "kill $! 2>/dev/null || true" EXIT
  read -r -t 20 number <&3 || { echo "No virtual screen could be started." >&2; exit 1; }
  DISPLAY=:$number "$@"
)
