#pragma once
#include <QtGlobal>

// Drawing choices that are stored as properties by one bottom library and drawn by the other.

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
