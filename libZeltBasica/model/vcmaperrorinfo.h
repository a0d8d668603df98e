#pragma once
#include "emitipomapobjeto.h"
#include "model/values/vcidentificadorprimario.h"
#include "vcobjeto.h"
#include <QList>
#include <QPair>

class VCMapObjeto;

// The errors in the definition of a map object: a tree with a node for each object that has errors itself or below it.
class VCMapErrorInfo : public VCObjeto
{
public:
    // An error belongs to a property row (0 or above) or to one of these.
    enum EPropiedad { TablaOrigen = -1, TablaDestino = -2 };

    VCMapErrorInfo(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id, VCMapErrorInfo *pPadre)
        : m_eTipo(eTipo), m_idObjeto(id), m_pPadre(pPadre) {}
    ~VCMapErrorInfo() override { qDeleteAll(m_aSubObjetos); }
    VCMapErrorInfo(VCMapErrorInfo const &) = delete;
    VCMapErrorInfo &operator=(VCMapErrorInfo const &) = delete;

    void AddErrorPropiedad(int nPropiedad, QString const &szTexto) { m_aErrores.append(qMakePair(nPropiedad, szTexto)); }
    VCMapErrorInfo *AddSubObjeto(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id);
    void DelSubObjeto(VCMapErrorInfo *pInfo);
    bool TieneErrores() const;                       // here or below

    EMITipoMapObjeto m_eTipo;
    VCIdentificadorPrimario m_idObjeto;
    VCMapErrorInfo *m_pPadre;                        // null for a top-level object
    QList<QPair<int, QString>> m_aErrores;           // in the order found
    QList<VCMapErrorInfo *> m_aSubObjetos;           // owned
};

// Returns the first error of this property row; empty if there is none.
QString GetErrorDePropiedad(VCMapObjeto *pObjeto, int nPropiedad);
