#include "vcinstanciasselectmodel.h"
#include "boxes/vcinstanciaapp.h"
#include "boxes/vcinstanciadatos.h"
#include "graphics/vcdrawer.h"
#include <QGuiApplication>

VCInstanciasSelectModel::VCInstanciasSelectModel(QObject *pParent)
    : VCModel(pParent)
{
    headerLabels.append(tr("Nombre"));
}

template <typename Instancia> void VCInstanciasSelectModel::SetInstancias(QList<Instancia> const &lista)
{
    beginResetModel();
    m_aInstancias.clear();
    for (Instancia const &instancia : lista)
        m_aInstancias.append(const_cast<Instancia *>(&instancia));
    endResetModel();
}

void VCInstanciasSelectModel::SetInstanciasDatos(QList<VCInstanciaDatos> const *pLista) { SetInstancias(*pLista); }
void VCInstanciasSelectModel::SetInstanciasApp(QList<VCInstanciaApp> const *pLista) { SetInstancias(*pLista); }

VCInstancia *VCInstanciasSelectModel::GetInstancia(QModelIndex const &index) const
{
    return index.isValid() ? m_aInstancias.value(index.row()) : nullptr;
}

int VCInstanciasSelectModel::rowCount(QModelIndex const &parent) const
{
    return parent.isValid() ? 0 : m_aInstancias.size();
}

static QImage LogoEnLista(QImage const &logo)
{
    constexpr QSize maximo(32, 32);
    if (qApp->devicePixelRatio() < 2.0)
        return logo.scaled(logo.size().boundedTo(maximo), Qt::KeepAspectRatio, Qt::SmoothTransformation);
    QImage escalado;
    VCDrawer::ScaleImageHdpi(logo, escalado, maximo, Qt::KeepAspectRatio, Qt::SmoothTransformation);
    return escalado;
}

QVariant VCInstanciasSelectModel::data(QModelIndex const &index, int nRole) const
{
    VCInstancia const *pInstancia = index.column() == 0 ? GetInstancia(index) : nullptr;
    if (pInstancia && nRole == Qt::DisplayRole)
        return pInstancia->m_szNombre;
    if (pInstancia && nRole == Qt::DecorationRole && !pInstancia->m_logo.GetImage().isNull())
        return LogoEnLista(pInstancia->m_logo.GetImage());
    return QVariant();
}

QVariant VCInstanciasSelectModelQml::data(QModelIndex const &index, int nRole) const
{
    if (nRole == Qt::DecorationRole && index.isValid() && index.column() == 0)
        return QStringLiteral("image://instance/%1").arg(index.row());
    return VCInstanciasSelectModel::data(index, nRole);
}
