#include "vccookiemodel.h"
#include "vcnetworkcookiejar.h"
#include <QDateTime>

VCCookieTablaModel::VCCookieTablaModel(VCNetworkCookieJar *pJar, QStringList const &aszCabeceras, QObject *pParent)
    : QAbstractTableModel(pParent), m_pJar(pJar), m_aszCabeceras(aszCabeceras)
{
}

QVariant VCCookieTablaModel::headerData(int nSeccion, Qt::Orientation orientacion, int nRole) const
{
    if (orientacion != Qt::Horizontal || nRole != Qt::DisplayRole)
        return QAbstractTableModel::headerData(nSeccion, orientacion, nRole);
    return nSeccion >= 0 && nSeccion < m_aszCabeceras.size() ? m_aszCabeceras.at(nSeccion) : QVariant();
}

QVariant VCCookieTablaModel::data(QModelIndex const &index, int nRole) const
{
    const bool bValor = nRole == Qt::DisplayRole || nRole == Qt::EditRole;
    return bValor && index.isValid() && index.row() < GetNumeroFilas() ? GetValor(index.row(), index.column()) : QVariant();
}

bool VCCookieTablaModel::removeRows(int nFila, int nCuantas, QModelIndex const &parent)
{
    nCuantas = qMin(nCuantas, rowCount(parent) - nFila);
    if (nFila < 0 || nCuantas < 1)
        return false;
    beginRemoveRows(parent, nFila, nFila + nCuantas - 1);
    Quita(nFila, nCuantas);
    endRemoveRows();
    return true;
}

// --- Cookies -----------------------------------------------------------------------------------------------------------

VCCookieModel::VCCookieModel(VCNetworkCookieJar *pJar, QObject *pParent)
    : VCCookieTablaModel(pJar, {tr("Sitio web"), tr("Nombre"), tr("Senda"), tr("Seguro"), tr("Expira"), tr("Contenido")}, pParent)
{
    pJar->GetCookies();
    connect(pJar, &VCNetworkCookieJar::cookiesChanged, this, [this] {
        beginResetModel();
        endResetModel();
    });
}

int VCCookieModel::GetNumeroFilas() const
{
    return m_pJar->GetCookies().size();
}

QVariant VCCookieModel::GetValor(int nFila, int nColumna) const
{
    const QNetworkCookie cookie = m_pJar->GetCookies().at(nFila);
    const QVariantList valores {cookie.domain(), cookie.name(), cookie.path(), cookie.isSecure(),
                                cookie.expirationDate().toLocalTime(), cookie.value()};
    return valores.value(nColumna);
}

void VCCookieModel::Quita(int nFila, int nCuantas)
{
    m_pJar->Quita(nFila, nCuantas);
}

// --- Exceptions --------------------------------------------------------------------------------------------------------

VCCookieExceptionsModel::VCCookieExceptionsModel(VCNetworkCookieJar *pJar, QObject *pParent)
    : VCCookieTablaModel(pJar, {tr("Dominio Web"), tr("Estado")}, pParent)
{
    const QStringList aListas[] = {pJar->allowedCookies(), pJar->blockedCookies(), pJar->allowForSessionCookies()};
    for (EEstado eEstado : {ePermitida, eBloqueada, ePermitidaEnSesion}) {
        for (QString const &szHost : aListas[eEstado])
            m_aFilas.append({eEstado, szHost});
    }
}

QVariant VCCookieExceptionsModel::GetValor(int nFila, int nColumna) const
{
    const QString aszEstados[] = {tr("Permitida"), tr("Bloqueada"), tr("Permitida en esta sesión")};
    return nColumna == 0 ? m_aFilas.at(nFila).second : aszEstados[m_aFilas.at(nFila).first];
}

void VCCookieExceptionsModel::Add(EEstado eEstado, QString const &szHost)
{
    const auto nFila =
        int(std::count_if(m_aFilas.cbegin(), m_aFilas.cend(), [eEstado](auto const &fila) { return fila.first <= eEstado; }));
    beginInsertRows(QModelIndex(), nFila, nFila);
    m_aFilas.insert(nFila, {eEstado, szHost});
    endInsertRows();
    Entrega();
}

void VCCookieExceptionsModel::Quita(int nFila, int nCuantas)
{
    m_aFilas.erase(m_aFilas.begin() + nFila, m_aFilas.begin() + nFila + nCuantas);
    Entrega();
}

void VCCookieExceptionsModel::Entrega() const
{
    QStringList aListas[3];
    for (auto const &[eEstado, szHost] : m_aFilas)
        aListas[eEstado].append(szHost);
    m_pJar->setAllowedCookies(aListas[ePermitida]);
    m_pJar->setBlockedCookies(aListas[eBloqueada]);
    m_pJar->setAllowForSessionCookies(aListas[ePermitidaEnSesion]);
}
