#pragma once
#include "vccontenedorcontroles.h"
#include <QHash>

// A form as the designer shows it, or as it will run.
class VCFormulario : public VCContenedorControles
{
    Q_OBJECT
public:
    explicit VCFormulario(QWidget *pParent, EModo eModo = eDiseno);
    // As it will run, with its layouts; empty for what is no form.
    static VCFormulario *CreaVista(VCMapObjeto *pFormulario, QWidget *pParent);

    void SetMapObjetoContenedor(VCMapObjeto *pFormulario) override;
    QIcon GetIconoControl(int nTipo, ESubtipoControl eSubtipo) const override;
    void OnControlesChanged() override { RecalculaLayouts(); }
    QSize sizeHint() const override;

    // --- Layouts (vcformulario_layouts.cpp) ---
    bool AplicaLayouts();                                // to the widgets; false: the form has none
    void AsientaLayouts();                               // of a form that is shown: until none moves any more
    // Where the layouts put each control, as in the client; the form grows if they need more room. Empty without layouts.
    QHash<VCMapObjeto const *, QRect> CalculaRectsLayouts(QSize &size);

protected:
    VCCtrlBase *CreaControl(VCMapObjeto *pControl) override;
    VCMapObjeto *NewMapControl(int nTipo, ESubtipoControl eSubtipo) override;
    QList<VCMapObjeto *> NewMapControlesDeCampo(QPoint const &punto, QByteArray const &baFormula, QByteArrayList const &juntos) override;
    void SetAncho(int nAncho) override;
    void SetAlto(int nAlto) override;
    void paintEvent(QPaintEvent *pEvento) override;
    void showEvent(QShowEvent *) override { RecalculaLayouts(); }

private:
    QWidget *CreaWidget(VCMapObjeto const *pControl);
    bool EstaDentroDeSiMismo() const;
    void MuestraError();
    void RecalculaLayouts();
    VCMapObjeto const *GetLayoutEn(QPoint const &punto) const;       // the innermost, or the form

    QVector<int> m_filas;                                // of its own grid
    QVector<int> m_columnas;
    QPixmap m_fondo;
};
