#pragma once
#include "catalogue/dictionary/formatotabla.h"
#include <QMap>

class VCMapCaja;

// The tables of a box as its server has them. The server knows records and values by identifier, so a save can leave some behind.
class VCTablasGuardadas
{
public:
    VCTablasGuardadas() = default;
    explicit VCTablasGuardadas(VCMapCaja const *pCaja);

    QStringList GetTablasQueFaltan(VCMapCaja const *pCaja) const;
    QStringList GetCamposPerdidos(VCMapCaja const *pCaja) const;         // "TABLA.CAMPO"

private:
    QMap<QString, QExplicitlySharedDataPointer<VCFormatoTabla const>> m_formatos;
};
