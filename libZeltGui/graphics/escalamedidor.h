#pragma once
#include <cmath>

// Finds a scale of nIntervalos equal intervals that covers min to max, and stores it in escalaMin and escalaMax. Each
// interval is a multiple of a round unit: paso, or a tenth, a hundredth… of it for narrow ranges. bSubir moves the scale up
// as far as it still covers min. True: the scale differs from what escalaMin and escalaMax contained before.
template <typename T>
bool range(T min, T max, T &escalaMin, T &escalaMax, unsigned int nIntervalos, bool bSubir, T paso)
{
    const T minAntes = escalaMin;
    const T maxAntes = escalaMax;
    escalaMax = max;
    escalaMin = min;
    if (!(min < max) || !std::isfinite(max - min))
        return false;

    T unidad = paso;
    while (T(nIntervalos) * unidad > max - min && unidad / 10 > 0)
        unidad /= 10;
    const T ancho = std::trunc(max - min);
    T intervalo = unidad * std::fmax(T(1), std::ceil(ancho / (T(nIntervalos) * unidad)));

    for (int nVuelta = 1;; nVuelta++) {
        T arriba = escalaMax < 0 ? escalaMin - T(std::fmod(float(escalaMin), float(nIntervalos))) : T(0);
        const T faltan = std::floor((max - arriba) / intervalo);
        if (faltan > 1000)                              // far from zero: skips most of the steps
            arriba += (faltan - 1) * intervalo;
        while (arriba < max && arriba + intervalo > arriba)
            arriba += intervalo;
        escalaMax = arriba;
        escalaMin = arriba - T(nIntervalos) * intervalo;
        if (min >= escalaMin)
            break;
        if (nVuelta % 100 == 0)                         // a tiny range below zero needs a far larger interval
            unidad *= 10;
        intervalo += unidad;
    }
    while (bSubir && escalaMin + intervalo <= min && escalaMin + intervalo > escalaMin) {
        escalaMin += intervalo;
        escalaMax += intervalo;
    }
    return !(escalaMax == maxAntes && escalaMin == minAntes);
}
