#pragma once
#include <QWidget>
#include <memory>

namespace Ui { class VERDItemSourceSelector; }

// Three labelled combo boxes, for whoever embeds it to fill.
class VERDItemSourceSelector : public QWidget
{
    Q_OBJECT
public:
    explicit VERDItemSourceSelector(QWidget *parent = nullptr);
    ~VERDItemSourceSelector() override;

private:
    std::unique_ptr<Ui::VERDItemSourceSelector> ui;
};
