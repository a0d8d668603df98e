#pragma once
#include "model/emitipomapobjeto.h"
#include <QIcon>
#include <QVariant>
#include <vector>

class VCMapObjeto;

// A column in the list of sub-objects of one kind.
struct VCColumnaOrden
{
    QString szTitulo;
    QVariant (*Texto)(VCMapObjeto const *);
    QIcon (*Icono)(VCMapObjeto const *) = nullptr;
    Qt::Alignment alineacion = {};
    bool bAjustada = false;                                  // initially as wide as its contents
};

std::vector<VCColumnaOrden> GetColumnasOrden(EMITipoMapObjeto eTipo);    // default: identifier and name
