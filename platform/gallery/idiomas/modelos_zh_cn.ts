<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Galeria</name>
    <message>
        <source>Listas y árboles</source>
        <translation>列表和树</translation>
    </message>
    <message>
        <source>Dibujo y calendario</source>
        <translation>绘图和日历</translation>
    </message>
    <message>
        <source>Instrumentos</source>
        <translation>仪表</translation>
    </message>
    <message>
        <source>Zona %1</source>
        <translation>地区 %1</translation>
    </message>
    <message>
        <source>Total</source>
        <translation>合计</translation>
    </message>
    <message>
        <source>Árbol</source>
        <translation>树</translation>
    </message>
    <message>
        <source>Tabla con pie y navegador</source>
        <translation>带表尾和导航栏的表格</translation>
    </message>
    <message>
        <source>Fuentes</source>
        <translation>字体</translation>
    </message>
    <message>
        <source>Negrita</source>
        <translation>粗体</translation>
    </message>
    <message>
        <source>Cursiva</source>
        <translation>斜体</translation>
    </message>
    <message>
        <source>Subrayado</source>
        <translation>下划线</translation>
    </message>
    <message>
        <source>Tachado</source>
        <translation>删除线</translation>
    </message>
    <message>
        <source>Original centrado</source>
        <translation>原始大小居中</translation>
    </message>
    <message>
        <source>Estirar / Encoger</source>
        <translation>拉伸 / 收缩</translation>
    </message>
    <message>
        <source>Proporcionar sin ampliar</source>
        <translation>按比例但不放大</translation>
    </message>
    <message>
        <source>Proporcionar</source>
        <translation>按比例</translation>
    </message>
    <message>
        <source>Mosaico</source>
        <translation>平铺</translation>
    </message>
    <message>
        <source>Original</source>
        <translation>原始大小</translation>
    </message>
</context>
</TS>
