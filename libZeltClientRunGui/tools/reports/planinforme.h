#pragma once
#include "catalogue/reports/controlinforme.h"
#include "catalogue/reports/seccioninforme.h"
#include "formula/vcformula.h"
#include <QFont>
#include <QPen>
#include <deque>
#include <vector>

class QPaintDevice;
class VCImagen;

// Description of a report for one device, read once from its map objects. Lengths are in dots of the device.
// Formulas belong to the map objects; null: empty.

struct VCPlanControlInforme
{
    VCPlanControlInforme(VCMapObjeto const *pControl, QPaintDevice *pDevice);

    VCMapObjeto const *pControl;
    EMITipoControlInforme eTipo;
    QRect rect;                                           // in its section
    VCFormula const *pVisible;
    VCFormula const *pContenido;                          // null: the control's name
    QString szNombre;
    QFont font;                                           // already adapted to the device, so that Qt looks it up only once
    int nAlineamiento;                                    // Qt::Alignment and Qt::TextFlag
    QPen lapiz;
    QBrush fondo;
    Qt::BGMode eFondo;
    bool bAlturaVariable;
    bool bPuedePartirse;
};

struct VCPlanSeccionInforme
{
    VCPlanSeccionInforme(VCMapObjeto const *pSeccion, QPaintDevice *pDevice);

    EMITipoSeccionInforme eTipo;
    QSize size;
    VCFormula const *pVisible;
    VCFormula const *pSalto;
    bool bPuedePartirse;
    std::vector<VCPlanControlInforme> controles;          // in the order in which they are painted
};

// A formula that is computed for each record.
struct VCPlanCalculoInforme
{
    explicit VCPlanCalculoInforme(VCMapObjeto const *pCalculo);

    VCFormula const *pFormula;
    VCIdentificadorPrimario idVariable;
    int nReinicio;                                        // level of the group that resets it; -1: none
    bool bAcumulado;                                      // true: adds up the values; false: keeps the last one
    mutable std::atomic<quint64> nPista {0};              // hint for finding the variable
};

class VCPlanInforme
{
public:
    using Secciones = std::vector<VCPlanSeccionInforme>;

    VCPlanInforme(VCMapObjeto const *pInforme, QPaintDevice *pDevice);

    struct Agrupamiento {
        VCFormula const *pCampo;
        Secciones cabeceras, pies;
    };

    QPaintDevice *m_pDevice;                              // not owned
    Secciones m_cabecerasInforme, m_cabecerasPagina, m_detalles, m_piesPagina, m_piesInforme;
    std::vector<Agrupamiento> m_agrupamientos;            // the outermost first
    std::deque<VCPlanCalculoInforme> m_calculos;
    VCImagen const *m_pFondo;                             // background of each page; null: none
    EMIAspectoDibujoGeneric m_eAspectoFondo;
    bool m_bUsaTotalPaginas = false;                      // the layout depends on the number of pages
};
