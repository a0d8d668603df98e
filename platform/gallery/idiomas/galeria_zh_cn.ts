<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Galeria</name>
    <message>
        <source>Diálogos y asistentes</source>
        <translation>对话框和向导</translation>
    </message>
    <message>
        <source>Estilo</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>Iconos</source>
        <translation>图标</translation>
    </message>
    <message>
        <source>Controles sueltos</source>
        <translation>单个控件</translation>
    </message>
    <message>
        <source>Clientes</source>
        <translation>客户</translation>
    </message>
    <message>
        <source>Artículos</source>
        <translation>商品</translation>
    </message>
    <message>
        <source>Ventana y paneles</source>
        <translation>窗口和面板</translation>
    </message>
    <message>
        <source>Impresoras lógicas</source>
        <translation>逻辑打印机</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Facturas</source>
        <translation>发票</translation>
    </message>
    <message>
        <source>Impresora</source>
        <translation>打印机</translation>
    </message>
    <message>
        <source>Elija la impresora de cada documento</source>
        <translation>请为每种单据选择打印机</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>Nueva rejilla</source>
        <translation>新建表格</translation>
    </message>
    <message>
        <source>Se creará la rejilla CLIENTES</source>
        <translation>将创建表格 CLIENTES</translation>
    </message>
    <message>
        <source>Nueva tabla</source>
        <translation>新建表</translation>
    </message>
    <message>
        <source>Activos</source>
        <translation>已启用</translation>
    </message>
    <message>
        <source>Desactivados</source>
        <translation>已禁用</translation>
    </message>
    <message>
        <source>Texto de una línea</source>
        <translation>单行文本</translation>
    </message>
    <message>
        <source>Escriba un nombre</source>
        <translation>请输入名称</translation>
    </message>
    <message>
        <source>Proveedores</source>
        <translation>供应商</translation>
    </message>
    <message>
        <source>Enviar copia</source>
        <translation>发送副本</translation>
    </message>
    <message>
        <source>Al contado</source>
        <translation>一次付清</translation>
    </message>
    <message>
        <source>A plazos</source>
        <translation>分期付款</translation>
    </message>
    <message>
        <source>Código</source>
        <translation>代码</translation>
    </message>
    <message>
        <source>Saldo</source>
        <translation>余额</translation>
    </message>
    <message>
        <source>Cliente %1</source>
        <translation>客户 %1</translation>
    </message>
    <message>
        <source>Saldos</source>
        <translation>余额</translation>
    </message>
    <message>
        <source>Vencimientos</source>
        <translation>到期日</translation>
    </message>
    <message>
        <source>Dirección IP</source>
        <translation>IP 地址</translation>
    </message>
    <message>
        <source>Tabla de clientes</source>
        <translation>客户表</translation>
    </message>
    <message>
        <source>Texto con icono</source>
        <translation>带图标的文本</translation>
    </message>
    <message>
        <source>Regla</source>
        <translation>标尺</translation>
    </message>
    <message>
        <source>Regla vertical</source>
        <translation>垂直标尺</translation>
    </message>
    <message>
        <source>Progreso</source>
        <translation>进度</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>左侧</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>右侧</translation>
    </message>
    <message>
        <source>Separador</source>
        <translation>分隔条</translation>
    </message>
    <message>
        <source>Lápiz</source>
        <translation>铅笔</translation>
    </message>
    <message>
        <source>Relleno</source>
        <translation>填充</translation>
    </message>
    <message>
        <source>Tomar color</source>
        <translation>选取颜色</translation>
    </message>
    <message>
        <source>Cursores</source>
        <translation>光标</translation>
    </message>
    <message>
        <source>Esquina</source>
        <translation>角</translation>
    </message>
    <message>
        <source>Apunte a las pestañas de la derecha: los paneles aparecen y, medio segundo después de dejarlos, se esconden.</source>
        <translation>将鼠标指向右侧的标签：面板会显示出来，离开半秒后自动隐藏。</translation>
    </message>
    <message>
        <source>Archivo</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>打开</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>保存</translation>
    </message>
    <message>
        <source>Alta</source>
        <translation>新增</translation>
    </message>
    <message>
        <source>Buscar</source>
        <translation>查找</translation>
    </message>
    <message>
        <source>Tablas</source>
        <translation>表</translation>
    </message>
    <message>
        <source>Ancho</source>
        <translation>宽度</translation>
    </message>
    <message>
        <source>Propiedades</source>
        <translation>属性</translation>
    </message>
    <message>
        <source>Ayuda</source>
        <translation>帮助</translation>
    </message>
    <message>
        <source>Mensajes</source>
        <translation>消息</translation>
    </message>
    <message>
        <source>Preparado</source>
        <translation>就绪</translation>
    </message>
    <message>
        <source>Galería de controles</source>
        <translation>控件库</translation>
    </message>
    <message>
        <source>Páginas</source>
        <translation>页面</translation>
    </message>
    <message>
        <source>&amp;Idioma</source>
        <translation>语言(&amp;L)</translation>
    </message>
    <message>
        <source>¿Guardar los cambios de CLIENTES?</source>
        <translation>保存对 CLIENTES 的更改吗？</translation>
    </message>
    <message>
        <source>Diálogos de Qt</source>
        <translation>Qt 的对话框</translation>
    </message>
</context>
</TS>
