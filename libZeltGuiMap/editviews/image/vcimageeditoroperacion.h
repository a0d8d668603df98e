#pragma once
#include "model/values/vcimagen.h"
#include <QUndoCommand>

class VCImageEditorCanvas;

// One step of the image editor, pushed when it has been or is about to be done. It keeps only what brings the other state
// back, and exchanges that with the picture each time it is undone or redone.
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

    // The whole picture is taken from the canvas as it is now.
    VCImageEditorOperacion(VCImageEditorCanvas *pCanvas, EOperacionImagen eOperacion, ETipoInfoDeshacer eTipo,
                           QVector<Trozo> const &trozos = {});
    VCImageEditorOperacion *Duplica() const;             // shares the pixels

    static ETipoInfoDeshacer CalculaTipoInfoDeshacer(EOperacionImagen eOperacion);
    QString GetIconoOperacion() const;                   // a resource, or empty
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
