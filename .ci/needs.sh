# For ./play, ./test and .ci/run: installs what the system lacks where it may, and names it elsewhere.

# needs PACKAGE=PROOF ...: the Debian package, and a command or a library that it brings
needs() {
    [ "$(uname)" = Linux ] || return 0
    local missing=() need proof
    for need in "$@"; do
        proof=${need#*=}
        command -v "$proof" >/dev/null || PATH=$PATH:/sbin ldconfig -p | grep -qF "$proof" || missing+=("${need%%=*}")
    done
    [ ${#missing[@]} -gt 0 ] || return 0

    if [ "$(id -u)" = 0 ] && command -v apt-get >/dev/null; then
        echo "Installing ${missing[*]}"
        apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq "${missing[@]}" >/dev/null && return 0
    fi
    echo "This system lacks ${missing[*]}: please install it (these are the names of Debian's packages)." >&2
    return 1
}

needs_dotnet() {
    command -v dotnet >/dev/null && return 0
    echo "Please install the .NET 10 SDK." >&2
    return 1
}
