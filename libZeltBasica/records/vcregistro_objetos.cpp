#include "vcregistro.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vccampoobjeto.h"
#include <QDataStream>
#include <algorithm>
#include <memory>

VCCampoObjeto *VCRegistro::NewCampoObjeto(CamposObjeto &campos, VCIdentificadorPrimario const &id) const
{
    VCMapObjeto const *pCampo = GetCampoByIDPrimario(m_pTabla, id);
    if (!pCampo || GetTipoCampo(pCampo) != EMITipoCampo::Objeto)
        return nullptr;
    VCCampoObjeto *&pObjeto = campos[id];
    delete pObjeto;
    pObjeto = new VCCampoObjeto(GetTipoCampoObjeto(pCampo), id);
    return pObjeto;
}

VCCampoObjeto *VCRegistro::NewCampoObjeto(VCIdentificadorPrimario const &id) { return NewCampoObjeto(m_camposObjeto, id); }
VCCampoObjeto *VCRegistro::NewCampoObjetoViejo(VCIdentificadorPrimario const &id) { return NewCampoObjeto(m_camposObjetoViejos, id); }

VCCampoObjeto *VCRegistro::GetCampoObjeto(int nCampo) const
{
    for (auto it = m_camposObjeto.begin(); it != m_camposObjeto.end(); ++it) {
        if (m_formato->GetNumeroCampo(it.key()) == nCampo)
            return it.value();
    }
    return nullptr;
}

void VCRegistro::DeleteCampoObjeto(VCIdentificadorPrimario const &id)
{
    if (VCCampoObjeto *pObjeto = GetCampoObjeto(id))
        pObjeto->SetContenido(VCBuffer());
}

void VCRegistro::EliminarCampoObjeto(VCIdentificadorPrimario const &id)
{
    delete m_camposObjeto.take(id);
}

void VCRegistro::ClearCampoObjetos()
{
    if (m_camposObjeto.isEmpty())
        return;
    qDeleteAll(m_camposObjeto);
    m_camposObjeto.clear();
}

void VCRegistro::ClearCampoObjetosViejos()
{
    if (m_camposObjetoViejos.isEmpty())
        return;
    qDeleteAll(m_camposObjetoViejos);
    m_camposObjetoViejos.clear();
}

bool VCRegistro::IsModifiedCampoObjeto(VCIdentificadorPrimario const &id) const
{
    VCCampoObjeto const *pObjeto = GetCampoObjeto(id);
    return pObjeto && pObjeto->HaCambiado();
}

bool VCRegistro::IsModifiedAlgunCampoObjeto() const
{
    return std::any_of(m_camposObjeto.begin(), m_camposObjeto.end(), [](VCCampoObjeto const *p) { return p->HaCambiado(); });
}

void VCRegistro::SetUnmodifiedAllCampoObjetos()
{
    for (VCCampoObjeto *pObjeto : qAsConst(m_camposObjeto))
        pObjeto->SetCambiado(false);
}

unsigned int VCRegistro::GetSizeCampoObjetosModificados() const
{
    unsigned int nSize = 0;
    for (VCCampoObjeto const *pObjeto : m_camposObjeto)
        nSize += pObjeto->HaCambiado() ? unsigned(pObjeto->GetContenido().size()) : 0;
    return nSize;
}

bool VCRegistro::HayAlgunCampoObjetoConContenido() const
{
    return std::any_of(m_camposObjeto.begin(), m_camposObjeto.end(), [](VCCampoObjeto const *p) { return !p->IsEmpty(); });
}

void VCRegistro::CopyCampoObjetosFrom(VCRegistro const &otro)
{
    if (this == &otro)
        return;
    for (auto it = otro.m_camposObjeto.begin(); it != otro.m_camposObjeto.end(); ++it) {
        VCCampoObjeto *pObjeto = GetCampoObjeto(it.key());
        if (!pObjeto)
            pObjeto = NewCampoObjeto(it.key());
        if (!pObjeto)
            continue;
        const bool bCambiado = pObjeto->HaCambiado();
        *pObjeto = *it.value();                              // clears HaCambiado()
        pObjeto->SetCambiado(bCambiado || it.value()->HaCambiado());
    }
}

void VCRegistro::MueveCampoObjetosFrom(VCRegistro &otro)
{
    if (this == &otro)
        return;
    for (auto it = otro.m_camposObjeto.begin(); it != otro.m_camposObjeto.end(); ++it) {
        EliminarCampoObjeto(it.key());
        m_camposObjeto.insert(it.key(), it.value());
    }
    otro.m_camposObjeto.clear();
}

// --- Binary format: record number, buffer, each changed object field with a 1 before it, and a 0 -----------------------

void VCRegistro::SaveBinary(QDataStream &flujo) const
{
    flujo << qint32(m_nDir) << m_buffer;
    for (auto it = m_camposObjeto.begin(); it != m_camposObjeto.end(); ++it) {
        if (it.value()->HaCambiado())
            flujo << qint8(1) << it.key() << *it.value();
    }
    flujo << qint8(0);
}

bool VCRegistro::LoadBinary(QDataStream &flujo)
{
    Init(true);
    qint32 nPosicion = 0;
    QByteArray buffer;
    qint8 nMarca = 0;
    flujo >> nPosicion >> buffer;
    for (flujo >> nMarca; nMarca && flujo.status() == QDataStream::Ok; flujo >> nMarca) {
        VCIdentificadorPrimario id;
        VCCampoObjeto leido;                                 // must be read even if the table no longer has the field
        flujo >> id >> leido;
        if (VCCampoObjeto *pObjeto = NewCampoObjeto(id)) {
            *pObjeto = leido;
            pObjeto->SetCambiado(true);
        }
    }
    if (flujo.status() != QDataStream::Ok) {
        Init(true);
        return false;
    }
    m_nDir = quint32(nPosicion);
    SetBuffer(buffer);
    return true;
}
