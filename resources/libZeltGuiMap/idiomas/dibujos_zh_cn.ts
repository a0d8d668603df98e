<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VImageEdit</name>
    <message>
        <source>Estirar / Encoger</source>
        <translation>拉伸 / 收缩</translation>
    </message>
    <message>
        <source>Proporcionar sin ampliar</source>
        <translation>按比例缩小</translation>
    </message>
    <message>
        <source>Proporcionar</source>
        <translation>按比例适应</translation>
    </message>
    <message>
        <source>Mosaico</source>
        <translation>平铺</translation>
    </message>
    <message>
        <source>Tamaño original centrado</source>
        <translation>原始大小居中</translation>
    </message>
    <message>
        <source>Cortar</source>
        <translation>剪切</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>复制</translation>
    </message>
    <message>
        <source>Pegar</source>
        <translation>粘贴</translation>
    </message>
    <message>
        <source>Elegir imagen...</source>
        <translation>选择图片...</translation>
    </message>
    <message>
        <source>Elegir imagen</source>
        <translation>选择图片</translation>
    </message>
    <message>
        <source>No se ha podido leer la imagen:
%1</source>
        <translation>无法读取图片：
%1</translation>
    </message>
</context>
</TS>
