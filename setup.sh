# Shared by ./play and ./test: installs what the system lacks, in one clear line each.

# The SDK greets nobody, reports nothing and makes no certificate when it first runs, for a game
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_GENERATE_ASPNET_CERTIFICATE=0 DOTNET_SKIP_WORKLOAD_INTEGRITY_CHECK=1

advice= # what to run as root, if packages are missing

fail() {
  echo "Stopped: $1." >&2
  [ -w ~ ] || echo "The home folder $(echo ~) is missing or cannot be written to. Choose one that exists: HOME=/some/folder $0" >&2
  [ -z "$advice" ] || echo "$advice" >&2
  exit 1
}

need_dotnet() {
  command -v dotnet >/dev/null || fail "the .NET 10 SDK is missing; install it from https://dot.net and start again"
  has_dotnet && return
  export DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1 # only the SDK itself asks for libicu, and can do without
  has_dotnet && return
  dotnet --version >&2 || true
  fail "the .NET 10 SDK is needed; what \"dotnet --version\" says stands above"
}

has_dotnet() { [[ "$(dotnet --version 2>/dev/null)" == 10.* ]]; }

# Fonts for Korean, Japanese and Chinese, the libraries that a window and its sound need, and what the SDK fetches packages with.
# Without them this is false, and there is advice.
install_packages() {
  [ "$(uname)" = Linux ] || return 0
  command -v dpkg-query >/dev/null || return 0
  local package installed missing=() root=()
  installed=$(dpkg-query -W -f '${db:Status-Status} ${Package}\n' | sed -n 's/^installed //p')
  for package in ca-certificates fonts-noto-cjk libgl1 libegl1 libgl1-mesa-dri libx11-6 libxext6 libxcursor1 libxi6 \
                 libxrandr2 libxfixes3 libxss1 libxkbcommon0 libwayland-client0 libwayland-cursor0 libwayland-egl1 \
                 "'^libasound2(t64)?\$'"; do # its name differs
    grep -qxE "${package//\'/}" <<<"$installed" || missing+=("$package")
  done
  [ ${#missing[@]} -gt 0 ] || return 0
  # An interrupted installation is ended first; one that still runs, as a new system's own updates do, is waited for
  local install="dpkg --configure -a 2>/dev/null; apt-get update -qq; apt-get install -y -qq --no-install-recommends -o DPkg::Lock::Timeout=300 ${missing[*]}"
  advice="Packages are missing. Run this as root, then start again:
  $install"
  [ "$(id -u)" = 0 ] || root=(sudo -p "[sudo] password for %p, to install what the game needs: ")
  "${root[@]}" true 2>/dev/null || return 1
  echo "Installing ${missing[*]} ..."
  "${root[@]}" env DEBIAN_FRONTEND=noninteractive sh -c "$install" >/dev/null || return 1
  advice=
}
