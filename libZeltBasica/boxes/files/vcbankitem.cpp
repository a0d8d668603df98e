/*
 * Holds what files and folders of a box have in common: name, date, flags and the link to the
 * parent. The derived classes write this part before their own data. For a change,
 * AseguraModificable() asks the box known to the root folder, and SetModified() then sets the date
 * and has the root emit the signal.
 */
#include "vcbankitem.h"
#include "flujo.h"
#include "vcbankdir.h"
#include "boxes/vcmapcaja.h"

VCBankItem::VCBankItem(bool bCarpeta, VCBankItem *pParent) : m_bCarpeta(bCarpeta), m_pParent(pParent)
{
    // A folder has no valid date until it is loaded, copied or modified.
    if (!bCarpeta)
        m_dtModificado = QDateTime::currentDateTime();
}

VCBankItem::~VCBankItem()
{
    delete m_pBankInfo;
}

VCBankItem &VCBankItem::operator=(VCBankItem const &otro)
{
    // m_pBankInfo isn't copied: both destructors would delete the same object.
    m_szNombre = otro.m_szNombre;
    m_dtModificado = otro.m_dtModificado;
    m_nFlags = otro.m_nFlags;
    return *this;
}

bool VCBankItem::operator<(VCBankItem const &otro) const
{
    // Folders come before files; within each group the names decide, ignoring case.
    return m_bCarpeta != otro.m_bCarpeta ? m_bCarpeta : m_szNombre.compare(otro.m_szNombre, Qt::CaseInsensitive) < 0;
}

bool casepBankItemMenorQue(VCBankItem *pUno, VCBankItem *pOtro)
{
    return *pUno < *pOtro;
}

bool VCBankItem::LoadBinary(QDataStream &flujo)
{
    qint8 nVersion = -1;
    flujo >> nVersion;
    // A failed read sets nVersion to 0, the valid version, so the status must be checked, too.
    if (flujo.status() != QDataStream::Ok || nVersion != 0)
        return false;
    flujo >> m_szNombre;
    LeeTiempo(flujo, m_dtModificado);
    flujo >> m_nFlags;
    return flujo.status() == QDataStream::Ok;
}

void VCBankItem::SaveBinary(QDataStream &flujo) const
{
    flujo << qint8(0) << m_szNombre << m_dtModificado << m_nFlags;
}

VCBankDir *VCBankItem::GetParent() const
{
    return static_cast<VCBankDir *>(m_pParent);
}

QString VCBankItem::GetExtension() const
{
    const int nPunto = m_szNombre.lastIndexOf(QLatin1Char('.'));
    return nPunto < 0 ? QString() : m_szNombre.mid(nPunto + 1).toLower();
}

QString VCBankItem::Camino(bool bConRaiz) const
{
    QStringList aszNombres;
    // Without the root, "Proyecto/img/a.png" becomes "img/a.png", the form that GetItemFromPath()
    // of the root expects.
    for (VCBankItem const *p = this; p && (bConRaiz || p->m_pParent); p = p->m_pParent)
        aszNombres.prepend(p->m_szNombre);
    return aszNombres.join(QLatin1Char('/'));
}

QString VCBankItem::GetFullPath() const
{
    return Camino(true);
}

QString VCBankItem::GetFullPathSinProyecto() const
{
    return Camino(false);
}

VCBankItem *VCBankItem::GetItemRaiz()
{
    VCBankItem *p = this;
    while (p->m_pParent)
        p = p->m_pParent;
    return p;
}

void VCBankItem::AseguraModificable() const
{
    VCBankItem const *pRaiz = const_cast<VCBankItem *>(this)->GetItemRaiz();
    // A tree without a box isn't checked.
    VCMapCaja const *pCaja = pRaiz->m_bCarpeta ? static_cast<VCBankDir const *>(pRaiz)->m_pCaja : nullptr;
    if (pCaja)
        pCaja->AseguraModificable();
}

void VCBankItem::SetModified()
{
    AseguraModificable();
    // Dates this item alone, not the folders above it.
    m_dtModificado = QDateTime::currentDateTime();
    GetItemRaiz()->emitSignalModified();
}
