#pragma once
#include "model/values/vccolor.h"
#include <QDialog>

class VCPaletaWidget;

// Dialog that closes when the user clicks outside.
class VCDlgPopup : public QDialog
{
    Q_OBJECT
public:
    explicit VCDlgPopup(QWidget *pParent = nullptr) : QDialog(pParent, Qt::Popup) {}

    void AdjustAtMousePosition();                            // moves it beside the mouse pointer, where there is room
};

// Popup with typical and custom colours, beside the mouse pointer. Closes when the user has chosen one.
class VCDlgColorPopup : public VCDlgPopup
{
    Q_OBJECT
public:
    VCDlgColorPopup(QWidget *pParent, VCColor const &color);

signals:
    void colorSelected(VCColor const &color);

public slots:
    void OnCambiaColor(QColor const &color);
    void OnOtrosColores();

private:
    void InitControl();
    static void FillTypicalColorList();
    VCPaletaWidget *CreaRejilla(QList<QColor> *pColores);

    static QList<QColor> m_aColoresTipicos;
    QList<QColor> m_aColoresPersonalizados;
    VCColor m_color;
};
