#pragma once
#include "model/values/vcimagen.h"
#include <QUndoCommand>

class VCImageEditorCanvas;

// An undo step of the image editor, pushed right before or after the change. It contains only what is needed to restore the
// other state, and exchanges that with the picture in undo() and redo().
class VCImageEditorOperacion : public QUndoCommand
{
public:
    enum EOperacionImagen {
        eNinguna, eLapiz, ePincel, eRellenar, eGoma, eRectangulo, eImportar, eFormato, ePropiedades, eEspejoHorizontal,
        eEspejoVertical, eGirarIzquierda, eGirarDerecha, ePegar, eCortar
    };
    enum ETipoInfoDeshacer { eSinInfo, eImagenEntera, eTrozos, eInversa };
    struct Trozo
    {
        QPoint lugar;
        QImage pixeles;
    };

    // eImagenEntera: saves the canvas's current picture.
    VCImageEditorOperacion(VCImageEditorCanvas *pCanvas, EOperacionImagen eOperacion, ETipoInfoDeshacer eTipo,
                           QVector<Trozo> const &trozos = {});
    VCImageEditorOperacion *Duplica() const;             // shares the pixels

    static ETipoInfoDeshacer CalculaTipoInfoDeshacer(EOperacionImagen eOperacion);
    QString GetIconoOperacion() const;                   // path of a resource, or empty
    QString GetDescripcionOperacion() const { return text(); }
    qint64 GetBytes() const;

    void undo() override { AplicaOperacion(); }
    void redo() override;

private:
    void AplicaOperacion();
    void AplicaInversa();

    VCImageEditorCanvas *m_pCanvas;
    EOperacionImagen m_eOperacion;
    ETipoInfoDeshacer m_eTipo;
    VCImagen m_entera;
    QVector<Trozo> m_trozos;
    bool m_bHecha = true;
};
