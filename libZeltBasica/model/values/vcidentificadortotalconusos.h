#pragma once
#include "vcidentificadortotal.h"
#include <QList>

// One use of an object: the object that uses it, and the property that refers to it.
struct VCInspectorUsoItem
{
    VCInspectorUsoItem(VCMapObjeto const *pMapObjeto, int nPropiedad) : m_pMapObjeto(pMapObjeto), m_nPropiedad(nPropiedad) {}

    VCMapObjeto const *m_pMapObjeto;     // not owned
    int m_nPropiedad;
};

class VCIdentificadorTotalConUsos : public VCIdentificadorTotal
{
public:
    VCIdentificadorTotalConUsos() = default;
    VCIdentificadorTotalConUsos(EMITipoMapObjeto eTipo, VCIdentificadorRef const &id) : VCIdentificadorTotal(eTipo, id) {}
    explicit VCIdentificadorTotalConUsos(VCIdentificadorTotal const &id) : VCIdentificadorTotal(id) {}

    QList<VCInspectorUsoItem> m_aUsos;   // not saved
};
