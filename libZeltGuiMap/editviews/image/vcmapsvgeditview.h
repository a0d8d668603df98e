#pragma once
#include "editviews/base/vcmapobjetoeditview.h"

class QSvgWidget;

// Shows an SVG image, not larger than its own size. The user can import and export it.
class VCMapSvgEditView : public VCMapObjetoEditView
{
    Q_OBJECT
public:
    explicit VCMapSvgEditView(VCMapObjeto *pSvg, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());

    void Reset() override;
    void SetSoloLectura(bool bSoloLectura) override;

public slots:
    void onAbrirArchivo();
    void onExportarArchivo();

private:
    QSvgWidget *m_pImagen;
    QAction *m_pActionImportar;
    static inline QString m_szLastPath;                   // path of the last import in any of these views
};
