#pragma once
#include "imagenawidget.h"
#include "paginasformulario.h"
#include "textorico.h"
#include <QTabWidget>

class VTabWidget : public QTabWidget
{
    Q_OBJECT
public:
    explicit VTabWidget(QWidget *pParent = nullptr);

public slots:
    QObject *form(int nIndex) { return widget(nIndex); }
    QObject *form(QString szIdRefForm) { return widget(findForm(szIdRefForm)); }
    int findForm(QString szIdRefForm) { return BuscaPagina(this, szIdRefForm); }
    int findForm(QWidget *pForm) { return indexOf(pForm); }
    QObject *addForm(QString szIdRefForm, QString szText, VCImagen *pImagen = nullptr) { return insertForm(count(), szIdRefForm, szText, pImagen); }
    QObject *insertForm(int nIndex, QString szIdRefForm, QString szText, VCImagen *pImagen = nullptr);
    void removeForm(int nIndex);
    bool isFormEnabled(int nIndex) { return isTabEnabled(nIndex); }
    void setFormEnabled(int nIndex, bool bEnabled) { setTabEnabled(nIndex, bEnabled); }
    QString labelText(int nIndex) { return tabText(nIndex); }
    void setLabelText(int nIndex, QString szLabel) { setTabText(nIndex, szLabel); }
    QString toolTip(int nIndex) { return tabToolTip(nIndex); }
    void setToolTip(int nIndex, QString szTip) { setTabToolTip(nIndex, Compuesto(szTip)); }
    QString whatsThis(int nIndex) { return tabWhatsThis(nIndex); }
    void setWhatsThis(int nIndex, QString szText) { setTabWhatsThis(nIndex, szText); }
    void setIcon(int nIndex, const VCImagen *pImagen) { setTabIcon(nIndex, IconoDe(pImagen)); }
};
