#pragma once
#include "emitipomapobjeto.h"
#include "model/values/vcidentificadorprimario.h"
#include "vcobjeto.h"
#include <QList>
#include <QPair>

class VCMapObjeto;

// What is wrong with an object: a tree with a record for each object that has errors, or has some below it.
class VCMapErrorInfo : public VCObjeto
{
public:
    // Errors stand at property rows, or at one of these.
    enum EPropiedad { TablaOrigen = -1, TablaDestino = -2 };

    VCMapErrorInfo(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id, VCMapErrorInfo *pPadre)
        : m_eTipo(eTipo), m_idObjeto(id), m_pPadre(pPadre) {}
    ~VCMapErrorInfo() override { qDeleteAll(m_aSubObjetos); }
    VCMapErrorInfo(VCMapErrorInfo const &) = delete;
    VCMapErrorInfo &operator=(VCMapErrorInfo const &) = delete;

    void AddErrorPropiedad(int nPropiedad, QString const &szTexto) { m_aErrores.append(qMakePair(nPropiedad, szTexto)); }
    VCMapErrorInfo *AddSubObjeto(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id);
    void DelSubObjeto(VCMapErrorInfo *pInfo);
    bool TieneErrores() const;                       // at any depth

    EMITipoMapObjeto m_eTipo;
    VCIdentificadorPrimario m_idObjeto;
    VCMapErrorInfo *m_pPadre;                        // null for a top-level object
    QList<QPair<int, QString>> m_aErrores;           // as they were found
    QList<VCMapErrorInfo *> m_aSubObjetos;           // owned
};

// What is wrong with that row alone; mostly empty.
QString GetErrorDePropiedad(VCMapObjeto *pObjeto, int nPropiedad);
