/*
 * Keeps the choices as two parallel lists, which addItem extends together so that one index serves
 * both.
 */
#include "vcenumlist.h"
#include <QMultiMap>

VCEnumList &VCEnumList::operator=(VCEnumList const &otra)
{
    m_aszTextos = otra.m_aszTextos;
    m_aValores = otra.m_aValores;
    return *this;
}

void VCEnumList::addItem(QString const &szTexto, QVariant const &valor)
{
    m_aszTextos.append(szTexto);
    m_aValores.append(valor);
}

void VCEnumList::addItemNinguno(QVariant const &valor)
{
    addItem(tr(".Ninguno"), valor);
}

void VCEnumList::addItemNinguna(QVariant const &valor)
{
    addItem(tr(".Ninguna"), valor);
}

void VCEnumList::Sort()
{
    // A multimap carries each value along with its text and keeps choices with equal texts, which
    // a QMap would overwrite.
    QMultiMap<QString, QVariant> ordenados;
    for (int i = 0; i < m_aszTextos.size(); i++)
        ordenados.insert(m_aszTextos.at(i), m_aValores.at(i));
    m_aszTextos = ordenados.keys();
    m_aValores = ordenados.values();
}
