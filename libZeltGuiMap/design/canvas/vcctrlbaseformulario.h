#pragma once
#include "vcctrlbase.h"
#include <QImage>

class QScrollArea;
class QStackedWidget;
class QTabWidget;
class QToolBox;
class VImageWidget;

// A control of a form in the designer. Its widget shows formulas as text: nothing of the application is run.
class VCCtrlBaseFormulario : public VCCtrlBase
{
public:
    using VCCtrlBase::VCCtrlBase;

    void MapControlToWidget() override;
    QSize GetSizeHint() const override;
    void SetX(int x) override;
    void SetY(int y) override;
    void SetAncho(int nAncho) override;
    void SetAlto(int nAlto) override;

    QString GetTextoControl() const;                     // the formula of its content, or else its name

private:
    void PonMenus(QWidget *pEditor) const;
    void PonContenido(QWidget *pEditor);
    void PonDibujo(VImageWidget *pDibujo);
    void PonPaginas() const;
    static int AddSubFormularioTab(QTabWidget *pTabs, VCMapObjeto const *pSubcontrol, bool &bPrimerIcono);
    static int AddSubFormularioToolBox(QToolBox *pCaja, VCMapObjeto const *pSubcontrol);
    static int AddSubFormularioStacked(QStackedWidget *pPila, VCMapObjeto const *pSubcontrol);
    static void SetFormularioScrollArea(QScrollArea *pArea, VCMapObjeto const *pControl);

    QImage m_dibujo;                                     // copy for the widget: the picture's object may be deleted
};
