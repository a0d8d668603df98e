#pragma once
#include "model/emitipomapobjeto.h"
#include <QIcon>
#include <QVariant>
#include <vector>

class VCMapObjeto;

// A column of the list of some kind of sub-objects.
struct VCColumnaOrden
{
    QString szTitulo;
    QVariant (*Texto)(VCMapObjeto const *);
    QIcon (*Icono)(VCMapObjeto const *) = nullptr;
    Qt::Alignment alineacion = {};
    bool bAjustada = false;                                  // begins as wide as its contents
};

std::vector<VCColumnaOrden> GetColumnasOrden(EMITipoMapObjeto eTipo);    // identifier and name for kinds without their own
