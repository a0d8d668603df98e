# Included by ./run and ./test: installs the packages that the build needs, and defines construye.
set -eu

instala() {
    falta=$(dpkg-query -W -f '${db:Status-Abbrev} ${Package}\n' $(cat cmake/paquetes.txt) 2>/dev/null | awk '$1 == "ii" {print $2}' | sort -u \
        | comm -13 - "$lista") || true
    [ -z "$falta" ] && return 0
    echo "Installing $(echo "$falta" | wc -l) packages: $(echo $falta)"
    como=; [ "$(id -u)" = 0 ] || como=sudo
    $como apt-get update -qq
    $como env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends $falta >/dev/null
}

lista=$(mktemp)
sort -u cmake/paquetes.txt > "$lista"
instala
rm -f "$lista"

# construye PRESET TARGET…: builds the targets
construye() {
    preset=$1; shift
    echo "Building (the first time takes some minutes)"
    cmake --preset "$preset" > build.log 2>&1 || { cat build.log; exit 1; }
    callado=--quiet; [ ! -t 1 ] || callado=              # on a terminal ninja shows its progress
    cmake --build --preset "$preset" --target "$@" -- $callado
}
