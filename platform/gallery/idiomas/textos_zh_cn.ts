<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Galeria</name>
    <message>
        <source>Sin formato</source>
        <translation>普通文本</translation>
    </message>
    <message>
        <source>Local</source>
        <translation>本地</translation>
    </message>
    <message>
        <source>Moneda</source>
        <translation>货币</translation>
    </message>
    <message>
        <source>Acciones</source>
        <translation>操作</translation>
    </message>
    <message>
        <source>Poner a cero</source>
        <translation>归零</translation>
    </message>
    <message>
        <source>Con menú</source>
        <translation>带菜单</translation>
    </message>
    <message>
        <source>Deslizador</source>
        <translation>滑块</translation>
    </message>
    <message>
        <source>Dial</source>
        <translation>旋钮</translation>
    </message>
    <message>
        <source>Fecha y hora</source>
        <translation>日期时间</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>Fecha vacía</source>
        <translation>空日期</translation>
    </message>
    <message>
        <source>Hora</source>
        <translation>时间</translation>
    </message>
    <message>
        <source>Con calendario</source>
        <translation>带日历</translation>
    </message>
    <message>
        <source>Una línea</source>
        <translation>单行</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Fichero</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>Fuente</source>
        <translation>字体</translation>
    </message>
    <message>
        <source>Elija una acción</source>
        <translation>请选择操作</translation>
    </message>
    <message>
        <source>Menú</source>
        <translation>菜单</translation>
    </message>
    <message>
        <source>Visible</source>
        <translation>可见</translation>
    </message>
    <message>
        <source>Con borde</source>
        <translation>带边框</translation>
    </message>
    <message>
        <source>Solo lectura</source>
        <translation>只读</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>Lista</source>
        <translation>列表</translation>
    </message>
    <message>
        <source>Texto en una caja,
que se edita aparte</source>
        <translation>框中的文本，
在别处编辑</translation>
    </message>
    <message>
        <source>Notas</source>
        <translation>备注</translation>
    </message>
    <message>
        <source>Números</source>
        <translation>数字</translation>
    </message>
    <message>
        <source>Fechas</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>Textos</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>&lt;h2&gt;Condiciones&lt;/h2&gt;&lt;p&gt;El pago será &lt;b&gt;a treinta días&lt;/b&gt;.&lt;/p&gt;&lt;ol&gt;&lt;li&gt;Factura&lt;/li&gt;&lt;li&gt;Albarán&lt;/li&gt;&lt;/ol&gt;</source>
        <translation>&lt;h2&gt;条款&lt;/h2&gt;&lt;p&gt;付款期限为&lt;b&gt;三十天&lt;/b&gt;。&lt;/p&gt;&lt;ol&gt;&lt;li&gt;发票&lt;/li&gt;&lt;li&gt;送货单&lt;/li&gt;&lt;/ol&gt;</translation>
    </message>
    <message>
        <source>Color</source>
        <translation>颜色</translation>
    </message>
    <message>
        <source>Paleta</source>
        <translation>调色板</translation>
    </message>
    <message>
        <source>Imagen</source>
        <translation>图像</translation>
    </message>
    <message>
        <source>Editores</source>
        <translation>编辑器</translation>
    </message>
    <message>
        <source>Texto y colores</source>
        <translation>文本和颜色</translation>
    </message>
    <message>
        <source>Órdenes</source>
        <translation>订单</translation>
    </message>
    <message>
        <source>Usuario/contraseña incorrectos</source>
        <translation>用户名或密码错误</translation>
    </message>
    <message>
        <source>Entorno</source>
        <translation>外壳</translation>
    </message>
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
