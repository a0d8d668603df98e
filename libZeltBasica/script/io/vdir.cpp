#include "vdir.h"
#include "script/registraclase.h"
#include "vfileinfo.h"

void registerVDirClass(QScriptEngine *pMotor) { RegistraClaseScript(pMotor, "VDir", VDir::staticMetaObject, ConstructorScriptConTexto<VDir>); }

bool VDir::load(QStringList const &aszNameFilters, int nFilters, int nSortFlags)
{
    m_aszNombres = aszNameFilters;
    m_nFiltros = nFilters;
    m_nOrden = nSortFlags;
    refresh();
    return !m_entradas.isEmpty();
}

void VDir::refresh()
{
    QDir::Filters filtros(m_nFiltros);
    if (m_nFiltros != FilterNone && (m_nFiltros & FilterNoDotAndDotDot))
        filtros |= QDir::NoDotAndDotDot;                  // in Qt this is a combination of two flags
    qDeleteAll(std::exchange(m_entradas, {}));
    m_carpeta.refresh();
    for (QFileInfo const &info : m_carpeta.entryInfoList(m_aszNombres, filtros, QDir::SortFlags(m_nOrden)))
        m_entradas.append(new VFileInfo(info, this));
}

QObject *VDir::entryAt(int nIndex) const { return m_entradas.value(nIndex); }
