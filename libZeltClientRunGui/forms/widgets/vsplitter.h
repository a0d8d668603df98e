#pragma once
#include "paginasformulario.h"
#include <QSplitter>

class VSplitter : public QSplitter
{
    Q_OBJECT
    Q_PROPERTY(int count READ count)
public:
    using QSplitter::QSplitter;

public slots:
    QObject *form(int nIndex) { return widget(nIndex); }
    QObject *form(QString szIdRefForm) { return widget(findForm(szIdRefForm)); }
    int findForm(QString szIdRefForm) { return BuscaPagina(this, szIdRefForm); }
    int findForm(QWidget *pForm) { return indexOf(pForm); }
    QObject *addForm(QString szIdRefForm) { return insertForm(count(), szIdRefForm); }
    QObject *insertForm(int nIndex, QString szIdRefForm);
    void removeForm(int nIndex);
};
