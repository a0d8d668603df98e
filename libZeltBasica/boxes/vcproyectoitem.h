#pragma once
#include "model/emitipomapobjeto.h"
#include "model/values/vcidentificadorprimario.h"
#include "model/vcobjeto.h"
#include <QColor>

class VCProyectoCarpeta;

// An entry in the project tree of a box. It refers to one of the box's objects, or is a folder (VCProyectoCarpeta).
class VCProyectoItem : public VCObjeto
{
public:
    VCProyectoItem() = default;
    VCProyectoItem(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id) : m_eTipo(eTipo), m_id(id) {}
    VCProyectoItem(VCProyectoItem const &otro) : VCObjeto() { *this = otro; }
    VCProyectoItem &operator=(VCProyectoItem const &otro);           // copies all but the parent

    bool LoadBinary(QDataStream &flujo) override;
    void SaveBinary(QDataStream &flujo) const override;
    virtual bool EsCarpeta() const { return false; }
    bool EresDescendienteDe(VCProyectoCarpeta *pCarpeta);            // also true for the folder itself

    VCProyectoCarpeta *m_pParent = nullptr;                          // not owned; null for a root
    EMITipoMapObjeto m_eTipo = EMITipoMapObjeto::Ninguno;            // none for folders
    VCIdentificadorPrimario m_id;
    QColor m_color;                                                  // invalid: no colour of its own
};
