#pragma once
#include <QtGlobal>

// Drawing options: libZeltBasica stores them as properties, libZeltGui draws them.

enum class EMIAspectoDibujoGeneric : quint8 {
    OriginalCentrado,
    Estirar,
    ProporcionarSinAmpliar,
    Proporcionar,
    Mosaico,
    Original
};

enum class ETipoDeFigura : quint8 { LineaHorizontal, LineaVertical, Rectangulo, RectanguloRedondeado, Elipse };

enum class EMITipoBarCode : quint8 { Ean13, Ean8, UPC, Code39, Code39ext, Interleaved25, Codabar, Code128, Code11 };
