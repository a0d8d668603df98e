#pragma once
#include "imagenawidget.h"
#include "paginasformulario.h"
#include "textorico.h"
#include <QToolBox>

class VToolBox : public QToolBox
{
    Q_OBJECT
public:
    using QToolBox::QToolBox;

public slots:
    QObject *form(int nIndex) { return widget(nIndex); }
    QObject *form(QString szIdRefForm) { return widget(findForm(szIdRefForm)); }
    int findForm(QString szIdRefForm) { return BuscaPagina(this, szIdRefForm); }
    int findForm(QWidget *pForm) { return indexOf(pForm); }
    QObject *addForm(QString szIdRefForm, QString szText, VCImagen *pImagen = nullptr) { return insertForm(-1, szIdRefForm, szText, pImagen); }
    QObject *insertForm(int nIndex, QString szIdRefForm, QString szText, VCImagen *pImagen = nullptr);
    void removeForm(int nIndex);
    bool isFormEnabled(int nIndex) { return isItemEnabled(nIndex); }
    void setFormEnabled(int nIndex, bool bEnabled) { setItemEnabled(nIndex, bEnabled); }
    QString labelText(int nIndex) { return itemText(nIndex); }
    void setLabelText(int nIndex, QString szLabel) { setItemText(nIndex, szLabel); }
    QString toolTip(int nIndex) { return itemToolTip(nIndex); }
    void setToolTip(int nIndex, QString szTip) { setItemToolTip(nIndex, Compuesto(szTip)); }
    void setIcon(int nIndex, const VCImagen *pImagen) { setItemIcon(nIndex, IconoDe(pImagen)); }

protected:
    void itemInserted(int nIndex) override;
};
