# Shared by ./play and ./test: installs what the system lacks, in one clear line each.

fail() { echo "Stopped: $1." >&2; exit 1; }

need_dotnet() {
  command -v dotnet >/dev/null || fail "the .NET 10 SDK is missing; install it and start again"
  case "$(dotnet --version 2>/dev/null)" in 10.*) ;; *) fail "the .NET 10 SDK is needed" ;; esac
}

# Fonts for Korean, Japanese and Chinese, and the libraries a window needs.
need_window() {
  [ "$(uname)" = Linux ] || return 0
  command -v dpkg >/dev/null || return 0
  local package missing=()
  for package in fonts-noto-cjk libgl1 libegl1 libgl1-mesa-dri libx11-6 libxext6 libxcursor1 libxi6 \
                 libxrandr2 libxfixes3 libxss1 libxkbcommon0 libwayland-client0 libwayland-egl1; do
    dpkg -s "$package" >/dev/null 2>&1 || missing+=("$package")
  done
  [ ${#missing[@]} -gt 0 ] || return 0
  echo "Installing ${missing[*]} ..."
  local root=()
  [ "$(id -u)" = 0 ] || root=(sudo)
  { "${root[@]}" apt-get update -qq && DEBIAN_FRONTEND=noninteractive "${root[@]}" apt-get install -y -qq --no-install-recommends "${missing[@]}"; } >/dev/null \
    || fail "these packages could not be installed: ${missing[*]}"
}
