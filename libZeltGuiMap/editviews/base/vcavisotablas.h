#pragma once
#include <QLabel>

class QMainWindow;
class VCIdentificadorRef;

// The strip over an edit view that tells of tables that its object names and the solution lacks.
class VCAvisoTablas : public QLabel
{
    Q_OBJECT
public:
    VCAvisoTablas(QMainWindow *pVista, QWidget *pDebajo);        // the two become the view's central widget
    void Comprueba(QList<VCIdentificadorRef> const &tablas);     // hidden while all exist
};
