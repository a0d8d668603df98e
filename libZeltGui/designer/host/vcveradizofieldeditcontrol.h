#pragma once
#include <QWidget>

class QComboBox;

// Edits a reference to a column in two parts: a data source of the report, and the text of the column. A derived class adds
// the editor for the column to the layout. In a script, the reference is the first "$D{…}"; otherwise it is the whole text.
class VCVERadizoFieldEditControl : public QWidget
{
    Q_OBJECT
public:
    VCVERadizoFieldEditControl(bool bEsScript, QWidget *pParent);

    QComboBox *GetComboDataSources() const { return m_pComboDataSources; }     // item data: the model ID
    void AddDataSourceVacio(QString const &szValor);    // adds a blank first entry, which stands for the text szValor
    virtual void SetEsScript(bool bEsScript) { m_bEsScript = bEsScript; }
    virtual void SetEditorText(QString const &) { }

signals:
    void textEdited(QString const &szTexto);

public slots:
    void SetText(QString const &szTexto);
    void emitTextEdited(QString const &szColumna);      // call this when the column's editor has changed
    void onSetTextFromTextEdit();

private:
    QString ConColumna(QString const &szColumna) const;

    QComboBox *m_pComboDataSources;
    bool m_bEsScript;
    QString m_szTexto;
    bool m_bActualizando = false;
};
