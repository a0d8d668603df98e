#pragma once
#include "model/vcobjeto.h"
#include <QStringList>
#include <QVariant>

// The choices for a property: their texts and, at the same places, their values.
class VCEnumList : public VCObjeto
{
    Q_OBJECT
public:
    VCEnumList() = default;
    VCEnumList(VCEnumList const &otra) : VCObjeto(), m_aszTextos(otra.m_aszTextos), m_aValores(otra.m_aValores) {}
    VCEnumList &operator=(VCEnumList const &otra);

    void addItem(QString const &szTexto, QVariant const &valor);
    void addItemNinguno(QVariant const &valor);
    void addItemNinguna(QVariant const &valor);
    void Sort();                         // by text; reverses the order of equal texts

    QStringList m_aszTextos;
    QList<QVariant> m_aValores;
};
