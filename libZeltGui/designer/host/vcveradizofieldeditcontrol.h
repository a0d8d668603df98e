#pragma once
#include <QWidget>

class QComboBox;

// Edits a reference to a column as two things: a data source of the report, and the column's own text. A derived class adds
// the editor of the latter to the layout. In a script it is the first "$D{…}" of the text; otherwise the whole text.
class VCVERadizoFieldEditControl : public QWidget
{
    Q_OBJECT
public:
    VCVERadizoFieldEditControl(bool bEsScript, QWidget *pParent);

    QComboBox *GetComboDataSources() const { return m_pComboDataSources; }     // each entry's data is its model id
    void AddDataSourceVacio(QString const &szValor);    // a first entry, blank, that stands for that whole text
    virtual void SetEsScript(bool bEsScript) { m_bEsScript = bEsScript; }
    virtual void SetEditorText(QString const &) { }

signals:
    void textEdited(QString const &szTexto);

public slots:
    void SetText(QString const &szTexto);
    void emitTextEdited(QString const &szColumna);      // when the editor changes
    void onSetTextFromTextEdit();

private:
    QString ConColumna(QString const &szColumna) const;

    QComboBox *m_pComboDataSources;
    bool m_bEsScript;
    QString m_szTexto;
    bool m_bActualizando = false;
};
