#include "vcinfobankitemforscript.h"
#include "boxes/files/vcbankdir.h"
#include "boxes/files/vcbankfile.h"
#include "infoscript.h"
#include "script/registraclase.h"

using InfoBanco = VCInfoBankItemForScript;

VCInfoBankItemForScript *VCBankItem::GetBankInfo() const { return InfoDe<InfoBanco>(this, m_pBankInfo); }

void registerVBankItemInfoClass(QScriptEngine *pMotor)
{
    RegistraClaseScript(pMotor, "VBankItemInfo", InfoBanco::staticMetaObject, ConstructorScript<InfoBanco>);
}

InfoBanco::VCInfoBankItemForScript(VCBankItem const *pItem) : m_pItem(pItem) {}

InfoBanco *InfoBanco::Nulo() { return InfoNula<InfoBanco>(); }
InfoBanco *InfoBanco::De(VCBankItem const *pItem) { return pItem ? pItem->GetBankInfo() : Nulo(); }

QList<VCBankItem *> InfoBanco::Items() const { return isDir() ? static_cast<VCBankDir const *>(m_pItem)->GetItems() : QList<VCBankItem *>(); }
QObject *InfoBanco::parentItemInfo() const { return m_pItem ? De(m_pItem->GetParent()) : Nulo(); }
bool InfoBanco::isDir() const { return m_pItem && m_pItem->EsCarpeta(); }
QString InfoBanco::name() const { return m_pItem ? m_pItem->m_szNombre : QString(); }
QString InfoBanco::extension() const { return m_pItem ? m_pItem->GetExtension() : QString(); }
QDateTime InfoBanco::lastModified() const { return m_pItem ? m_pItem->m_dtModificado : QDateTime(); }

QObject *InfoBanco::itemInfo(QString const &szName) const
{
    for (VCBankItem const *pItem : Items()) {
        if (pItem->m_szNombre == szName)
            return De(pItem);
    }
    return Nulo();
}

QByteArray InfoBanco::content() const
{
    auto const *pFichero = qobject_cast<VCBankFile const *>(m_pItem);
    if (!pFichero)
        return QByteArray();
    const QMutexLocker cierre(&pFichero->m_mutex);
    return pFichero->m_baContenido;
}

QString InfoBanco::contentText() const
{
    const QByteArray baContenido = content();
    return QString::fromUtf8(baContenido.constData(), baContenido.size());
}
