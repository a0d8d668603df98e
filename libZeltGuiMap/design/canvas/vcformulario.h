#pragma once
#include "vccontenedorcontroles.h"
#include <QHash>

// A form, as the designer or as the client shows it.
class VCFormulario : public VCContenedorControles
{
    Q_OBJECT
public:
    explicit VCFormulario(QWidget *pParent, EModo eModo = eDiseno);
    // Returns the form as the client shows it, with its layouts. The widget is empty if the object isn't a form.
    static VCFormulario *CreaVista(VCMapObjeto *pFormulario, QWidget *pParent);

    void SetMapObjetoContenedor(VCMapObjeto *pFormulario) override;
    QIcon GetIconoControl(int nTipo, ESubtipoControl eSubtipo) const override;
    void OnControlesChanged() override { RecalculaLayouts(); }
    QSize sizeHint() const override;

    // --- Layouts (vcformulario_layouts.cpp) ---
    bool AplicaLayouts();                                // creates the form's layouts; false: none created
    void AsientaLayouts();                               // for a visible form: repeats layouts until nothing moves
    // Computes the rectangles that layouts give to the controls, as in the client. Returns none if the form has no layouts.
    // size receives the form's size, enlarged if the layouts need more room.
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
    VCMapObjeto const *GetLayoutEn(QPoint const &punto) const;       // the innermost layout there, or else the form

    QVector<int> m_filas;                                // ends of the form's rows and columns, if it is a grid
    QVector<int> m_columnas;
    QPixmap m_fondo;
};
