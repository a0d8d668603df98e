#include "vcmodel.h"
#include "letrastecleadas.h"

VCModel::VCModel(QObject *pParent)
    : QAbstractItemModel(pParent)
{
}

QModelIndex VCModel::index(int nFila, int nColumna, QModelIndex const &parent) const
{
    if (nFila < 0 || nColumna < 0 || nColumna >= columnCount(QModelIndex()) || nFila >= rowCount(parent))
        return QModelIndex();
    return createIndex(nFila, nColumna);
}

QModelIndex VCModel::parent(QModelIndex const &) const
{
    return QModelIndex();
}

int VCModel::columnCount(QModelIndex const &) const
{
    return headerLabels.size();
}

QVariant VCModel::headerData(int nSeccion, Qt::Orientation orientacion, int nRole) const
{
    if (nRole != Qt::DisplayRole)
        return QVariant();
    if (orientacion == Qt::Horizontal && nSeccion >= 0 && nSeccion < headerLabels.size())
        return headerLabels.at(nSeccion);
    return QString::number(nSeccion);
}

// When a view searches for typed text, a row with the same accents is preferred. If there is none, accents are ignored.
QModelIndexList VCModel::match(QModelIndex const &desde, int nRole, QVariant const &valor, int nMaximo, Qt::MatchFlags modo) const
{
    if (nMaximo != 1 || modo != (Qt::MatchStartsWith | Qt::MatchWrap))
        return QAbstractItemModel::match(desde, nRole, valor, nMaximo, modo);
    const QString szTecleado = VCLetrasTecleadas::SinBorradas(valor.toString()), szSimple = VCLetrasTecleadas::SinAcentos(szTecleado);
    const QModelIndex padre = desde.parent();
    const int nFilas = szTecleado.isEmpty() ? 0 : rowCount(padre);           // all letters deleted: the view stays where it is
    QModelIndexList parecida;
    for (int i = 0; i < nFilas; i++) {
        const QModelIndex fila = index((desde.row() + i) % nFilas, desde.column(), padre);
        const QString szTexto = fila.data(nRole).toString();
        if (szTexto.startsWith(szTecleado, Qt::CaseInsensitive))
            return {fila};
        if (parecida.isEmpty() && !szSimple.isEmpty() && VCLetrasTecleadas::SinAcentos(szTexto).startsWith(szSimple))
            parecida.append(fila);
    }
    return parecida;
}

QVariant VCModel::GetPieData(int nSeccion, int nRole) const
{
    return VCModel::headerData(nSeccion, Qt::Horizontal, nRole);
}
