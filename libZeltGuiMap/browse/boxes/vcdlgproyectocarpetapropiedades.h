#pragma once
#include "model/values/vccolor.h"
#include "shell/windows/vcdialog.h"

class QLineEdit;
class QListWidget;
class VCEditBrowserColor;
class VCMapCaja;
class VCProyectoCarpeta;

// Dialog for the title, colour and icon of a project folder. accept() writes all three in
// one undo step and sends no notice.
class VCDlgProyectoCarpetaPropiedades : public VCDialog
{
    Q_OBJECT
public:
    VCDlgProyectoCarpetaPropiedades(QWidget *pParent, VCProyectoCarpeta *pCarpeta, VCMapCaja *pCaja);

public slots:
    void accept() override;                              // rejects if this program hasn't locked the box
    void OnCambiaColor(VCColor const &color) { m_color = color; }
    void OnCambiaColor();

private:
    void InitControls();
    void InitView();

    VCProyectoCarpeta *m_pCarpeta;
    VCMapCaja *m_pCaja;
    QLineEdit *m_pNombre;
    QPushButton *m_pQuitarColor;
    QListWidget *m_pIconos;
    VCEditBrowserColor *m_pColor;
    VCColor m_color;
};
