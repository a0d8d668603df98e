#pragma once
#include "vcmapcolumnaseditview.h"

class VCMapRejillaEdicionModel;
class VCMapRejillaEdicionTableView;

// Edits a grid in its preview: columns, their widths, and the heights of titles and rows.
class VCMapRejillaEditView : public VCMapColumnasEditView
{
    Q_OBJECT
public:
    explicit VCMapRejillaEditView(VCMapObjeto *pRejilla, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    void Reset() override;
    int CalculaAnchoTituloColumna(VCMapObjeto const *pColumna) const;

public slots:
    void ShowVerticalHeader(bool bVisible);
    void OnAltoTituloSegunFonts();
    void OnAnchoTitulo();
    void OnAnchoContenido();

protected:
    void MarcaColumna(int nColumna) override;
    void ActualizaAcciones() override;

private:
    void ConectaTabla();
    void AbrePaso(VCMapObjeto *pObjeto, QString const &szTexto);
    void PonAncho(int nColumna, int nAncho);
    void AjustaAncho(int nColumna, int nAncho, QAction const *pAction);
    void OnHorizontalSectionResized(int nLogicalIndex, int nNewSize);
    void OnVerticalSectionResized(int nNewSize);
    void OnColumnMoved(int nOldIndex, int nNewIndex);

    VCMapRejillaEdicionModel *m_pModelo;
    VCMapRejillaEdicionTableView *m_pTabla;
    QAction *m_pActionFilas, *m_pActionAltoTitulo, *m_pActionAnchoTitulo, *m_pActionAnchoContenido;
    QString m_szPasoAbierto;                              // text of the last undo step if resizes can continue it
    bool m_bCabeceraVertical = false;                     // true: the user has chosen to show it
};
