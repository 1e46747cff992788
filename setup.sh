# Shared by ./play and ./test: installs what the system lacks, in one clear line each.

fail() { echo "Stopped: $1." >&2; exit 1; }

need_dotnet() {
  command -v dotnet >/dev/null || fail "the .NET 10 SDK is missing; install it and start again"
  has_dotnet && return
  export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1 # only the SDK itself asks for libicu, and can do without
  has_dotnet && return
  dotnet --version >&2 || true
  fail "the .NET 10 SDK is needed; what \"dotnet --version\" says stands above"
}

has_dotnet() { [[ "$(dotnet --version 2>/dev/null)" == 10.* ]]; }

# Fonts for Korean, Japanese and Chinese, the libraries that a window and its sound need, and what the SDK fetches packages with.
# Without them this is false, and has said what to do.
install_packages() {
  [ "$(uname)" = Linux ] || return 0
  command -v dpkg >/dev/null || return 0
  local package missing=()
  for package in ca-certificates fonts-noto-cjk libgl1 libegl1 libgl1-mesa-dri libx11-6 libxext6 libxcursor1 libxi6 \
                 libxrandr2 libxfixes3 libxss1 libxkbcommon0 libwayland-client0 libwayland-egl1; do
    dpkg -s "$package" >/dev/null 2>&1 || missing+=("$package")
  done
  dpkg -s libasound2 >/dev/null 2>&1 || dpkg -s libasound2t64 >/dev/null 2>&1 || missing+=("'^libasound2(t64)?\$'") # its name differs
  [ ${#missing[@]} -gt 0 ] || return 0
  local install="apt-get update -qq && apt-get install -y -qq --no-install-recommends ${missing[*]}" root=()
  [ "$(id -u)" = 0 ] || root=(sudo)
  echo "Installing ${missing[*]} ..."
  "${root[@]}" env DEBIAN_FRONTEND=noninteractive sh -c "$install" >/dev/null && return
  printf 'That did not work. Run this as root:\n  %s\n' "$install" >&2
  return 1
}
