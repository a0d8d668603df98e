#pragma once
#include "model/values/vccolor.h"
#include <QDialog>

class VCPaletaWidget;

// A dialog that closes at a click outside it.
class VCDlgPopup : public QDialog
{
    Q_OBJECT
public:
    explicit VCDlgPopup(QWidget *pParent = nullptr) : QDialog(pParent, Qt::Popup) {}

    void AdjustAtMousePosition();                            // on the side of the pointer where it has room
};

// The typical and the custom colours, at the pointer. It closes at the first choice.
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
