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

// What a report is made of, read once from its map objects for one device. Lengths are its dots. Formulas belong to the map
// objects; null for an empty one.

struct VCPlanControlInforme
{
    VCPlanControlInforme(VCMapObjeto const *pControl, QPaintDevice *pDevice);

    VCMapObjeto const *pControl;
    EMITipoControlInforme eTipo;
    QRect rect;                                           // in its section
    VCFormula const *pVisible;
    VCFormula const *pContenido;                          // null: the control's name
    QString szNombre;
    QFont font;                                           // already that of the device: Qt looks for it only once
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

// A formula that is added up while the records go by.
struct VCPlanCalculoInforme
{
    explicit VCPlanCalculoInforme(VCMapObjeto const *pCalculo);

    VCFormula const *pFormula;
    VCIdentificadorPrimario idVariable;
    int nReinicio;                                        // level of the group that starts it again; -1 for none
    bool bAcumulado;                                      // else the last value
    mutable std::atomic<quint64> nPista {0};              // of the variable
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
    VCImagen const *m_pFondo;                             // behind each page; null for none
    EMIAspectoDibujoGeneric m_eAspectoFondo;
    bool m_bUsaTotalPaginas = false;                      // what stands where depends on the number of pages
};
