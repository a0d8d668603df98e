#include "vcformula.h"
#include "vcanalisisformula.h"
#include <QCoreApplication>
#include <QDataStream>

static const QLatin1String szMarcaJavaScript("/*JAVASCRIPT*/");

VCFormula::VCFormula(VCFormula const &otra)
    : m_szFormula(otra.m_szFormula)
    , m_pAnalisis(otra.m_pAnalisis.loadAcquire())
{
    if (VCAnalisisFormula *p = m_pAnalisis.loadRelaxed())
        p->ref.ref();
}

VCFormula &VCFormula::operator=(VCFormula const &otra)
{
    return *this = VCFormula(otra);
}

VCFormula &VCFormula::operator=(VCFormula &&otra) noexcept
{
    m_szFormula.swap(otra.m_szFormula);
    otra.m_pAnalisis.storeRelease(m_pAnalisis.fetchAndStoreOrdered(otra.m_pAnalisis.loadAcquire()));
    return *this;
}

void VCFormula::SetFormula(QString const &szFormula)
{
    const QString szTexto = szFormula.startsWith(QLatin1Char(' ')) ? szFormula.trimmed() : szFormula;
    ClearParse();
    m_szFormula = szTexto;
}

void VCFormula::SetFormulaJavaScript(QString const &szScript)
{
    SetFormula(szMarcaJavaScript + szScript);
}

QString VCFormula::GetFormulaJavaScript() const
{
    return m_szFormula.mid(szMarcaJavaScript.size());
}

int VCFormula::AnalizaTipoLenguaje() const
{
    return m_szFormula.startsWith(szMarcaJavaScript) ? eJavaScript : eKorlan;
}

QString VCFormula::GetDescripcionLenguaje(int nLenguaje)
{
    switch (nLenguaje) {
    case eKorlan: return QCoreApplication::translate("VCFormula", "Korlan");
    case eJavaScript: return QCoreApplication::translate("VCFormula", "JavaScript");
    default: return QString();
    }
}

void VCFormula::ClearParse()
{
    VCAnalisisFormula *p = m_pAnalisis.loadAcquire();
    if (!p)
        return;
    m_pAnalisis.storeRelease(nullptr);
    if (!p->ref.deref())
        delete p;
}

QDataStream &operator<<(QDataStream &flujo, VCFormula const &formula)
{
    return flujo << formula.GetFormula();
}

QDataStream &operator>>(QDataStream &flujo, VCFormula &formula)
{
    formula.ClearParse();
    return flujo >> formula.m_szFormula;
}
